/*
 * Keeps info.num pooled tornados around the hero and lets them grow and shrink in turn. OnRefresh
 * builds them anew when their number or form no longer fits, and otherwise only passes on the new
 * info. StartTornado begins a round by setting both clocks to zero; in OnFrame durationCd ends the
 * round and timer begins the next. Kills with this weapon raise curAddTime, which puts off both
 * moments. Shrunken tornados stay in tornadoList until GiveBack.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Lets storms circle the hero, which come and go. With a rune those whom they kill keep them up longer.</summary>
public sealed class TornadoLauncher : AbstractLauncher
{
    private const int LongerRune = 11005;
    private const int FasterRune = 11006;
    private const float TimeOfKill = 0.1f;

    public Template prefab = null!;
    public Template prefab_red = null!;

    /// <summary>Units from the hero at size 1.</summary>
    public float guardLength = 10;

    private readonly List<Tornado> tornadoList = [];
    /// <summary>
    /// The form in which the present tornados were made. A change of form needs another prefab, so
    /// they are then replaced and not refreshed.
    /// </summary>
    private bool isBuiltRed;
    private float timer;
    private bool isTornadoDuration;
    private float durationCd;
    private float curAddTime;

    /// <summary>So many seconds longer those whom it kills keep it up at the most.</summary>
    private float mostAdded;
    private float playerMoveAddSpeed = 1;

    public override void LevelUp()
    {
        OnRefresh();
        StartTornado();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        if (tornadoList.Count != info.num || isBuiltRed != IsRed)
        {
            GiveBack();
            Create();
        }
        else
            foreach (var tornado in tornadoList)
                tornado.RefreshInfo(info);
    }

    protected override void Reset()
    {
        GiveBack();
        timer = 0;
        durationCd = 0;
        curAddTime = 0;
        isTornadoDuration = false;
    }

    protected override void ReadPerks()
    {
        mostAdded = Player.Instance.perks.Value(LongerRune);
        playerMoveAddSpeed = 1 + Player.Instance.perks.Share(FasterRune);
    }

    protected override void OnEnable()
    {
        Player.Instance.OnEnemyDieWithWeaponId += AddDurationTime;
        Player.Instance.OnPlayerMoveState += OnPlayerMoveState;
    }

    protected override void OnDisable()
    {
        Player.Instance.OnEnemyDieWithWeaponId -= AddDurationTime;
        Player.Instance.OnPlayerMoveState -= OnPlayerMoveState;
        GiveBack();
    }

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        timer += GameTime.Delta;
        // With a cd of 5, a duration of 3 and 0.5 seconds added, the storms shrink at 3.5 and grow
        // again at 8.5 seconds.
        if (timer >= info.cd + info.duration + curAddTime)
            StartTornado();
        // The flag is tested first, so durationCd stands still during the rest and Shrink is
        // called once a round.
        if (isTornadoDuration && (durationCd += GameTime.Delta) >= info.duration + curAddTime)
        {
            isTornadoDuration = false;
            foreach (var tornado in tornadoList)
                tornado.Get<Swell>()!.Shrink();
        }
    }

    private void StartTornado()
    {
        timer = 0;
        durationCd = 0;
        curAddTime = 0;
        isTornadoDuration = true;
        foreach (var tornado in tornadoList)
            tornado.Get<Swell>()!.Grow(info.size);
        PlayShot();
    }

    private void Create()
    {
        isBuiltRed = IsRed;
        for (var i = 0; i < info.num; i++)
        {
            var node = PoolManager.Instance.GetObject(IsRed ? prefab_red : prefab);
            node.Scale = Vector3.Zero;
            var tornado = node.Get<Tornado>()!;
            // The index sets both path and lag: storm 0 turns against the others, and storm 3 lags
            // three times as far as storm 1.
            tornado.InitData(info, new(info, guardLength, i, playerMoveAddSpeed), i);
            node.Get<Swell>()!.Grow(info.size);
            tornadoList.Add(tornado);
        }
    }

    private void GiveBack()
    {
        foreach (var tornado in tornadoList)
            tornado.GiveBack();
        tornadoList.Clear();
    }

    private void AddDurationTime(int weaponId, Vector3 pos)
    {
        // Each kill adds a tenth of a second up to mostAdded: with a limit of 1, an eleventh kill
        // in the same round changes nothing.
        if (weaponId == (int)type)
            curAddTime = MathF.Min(curAddTime + TimeOfKill, mostAdded);
    }

    private void OnPlayerMoveState(bool isMove)
    {
        foreach (var tornado in tornadoList)
            tornado.targetTrans.OnPlayerMoveState(isMove);
    }
}
