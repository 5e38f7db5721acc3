using System.Numerics;

namespace Tovik.Game;

/// <summary>The eye of a battle: follows the hero from above and behind, breathes with the waves and stays inside the stage.</summary>
public sealed class CameraFollow : Component
{
    private const float SizeReached = 0.002f;
    private const float StoryNearness = 0.7f;

    /// <summary>At size 1: the ground that is seen above a story's panel, and how far its middle lies ahead of the picture's.</summary>
    private const float StoryWidth = 38;
    private const float StoryDepth = 50;
    private const float StoryAhead = 16;

    /// <summary>A boss is broader than his place, and hides ground behind it.</summary>
    private const float StoryMargin = 18;
    private const float StoryHeadroom = 38;

    private const float SlowScale = 0.25f;
    private const float SlowTime = 0.7f;
    private const float LeanTime = 0.22f;

    /// <summary>So far it can look aside and ahead at size 1 and still show the hero with room to dodge.</summary>
    private static readonly Vector3 MostLean = new(10, 0, 15);

    /// <summary>How far behind and above the hero it stands at size 1.</summary>
    public float distance = 50;
    public float height = 85;

    /// <summary>Seconds in which it catches up.</summary>
    public float smoothness = 0.12f;

    /// <summary>Sizes and fog of the settings that waves name, counted from 1.</summary>
    public List<float> cameraSizeList = [1];
    public List<Vector2> fogDistance = [new(90, 140)];
    public float changeSizeSmoothTime = 2;

    /// <summary>What is kept free of the stage's borders at size 1.</summary>
    public float limit_left = 15;
    public float limit_right = 15;
    public float limit_up = 15;
    public float limit_down = 15;

    private Vector3 velocity;
    private Vector3 wanted;
    private float cameraSize = 1;
    private float targetCameraSize = 1;
    private float changeSizeSmooth;
    private bool isChangeSize;
    private Vector2 targetFog;
    private Vector2 changeFogSmooth;
    private bool isIgnorePlayMove;
    private bool isFresh;
    private int limit_x;
    private int limit_z;

    /// <summary>What shocks and glances add to its place.</summary>
    private Vector3 offset;
    private float shakeStrength;
    private float shakeTime;
    private float shakeLeft;
    private Vector3 sight;
    private bool leavesHero;
    private float sightLeft;
    private Vector3 lean;
    private Vector3 leanVelocity;

    public static CameraFollow Instance
    {
        get => Global<CameraFollow>.Value!;
        private set => Global<CameraFollow>.Value = value;
    }

    private static Vector2 Fog
    {
        get => new(World.Current.Drawn.FogStart, World.Current.Drawn.FogEnd);
        set => (World.Current.Drawn.FogStart, World.Current.Drawn.FogEnd) = (value.X, value.Y);
    }

    protected override void OnWake()
    {
        Instance = this;
        InitData(1, Enums.StageType.Normal);
    }

    public void InitData(int chapterId, Enums.StageType type)
    {
        isChangeSize = false;
        cameraSize = 1;
        targetCameraSize = 1;
        changeSizeSmooth = 0;
        (changeFogSmooth, velocity) = (Vector2.Zero, Vector3.Zero);
        Fog = targetFog = fogDistance[0];
        var curStageInfo = ConfigAssetsMgr.Instance.StagesOf(type).GetInfo(chapterId)!;
        SetBoundsLimit(curStageInfo.bounds_x, curStageInfo.bounds_z);
        if (Color.TryParse(curStageInfo.fogColor, out var fog))
            World.Current.Drawn.Fog = fog;
        isIgnorePlayMove = false;
        Node.Stop();
        isFresh = true;
        shakeLeft = sightLeft = 0;
        lean = leanVelocity = Vector3.Zero;
    }

    /// <summary>Looks towards something that must not be missed, for real seconds. It leaves the hero only when nothing can harm him.</summary>
    public void Glance(Vector3 at, float seconds, bool isHeroSafe = false) => (sight, sightLeft, leavesHero) = (at, seconds, isHeroSafe);

    /// <summary>Something heavy happened: the picture trembles by so many units and comes to rest. The stronger of two shocks counts.</summary>
    public void Shake(float strength, float seconds)
    {
        if (shakeLeft > 0 && strength < shakeStrength * shakeLeft / shakeTime)
            return;
        (shakeStrength, shakeTime, shakeLeft) = (strength, seconds, seconds);
    }

    /// <summary>Eases to a setting and tells its size; below 1 nothing changes.</summary>
    public float SetCameraSize(int id)
    {
        if (id < 1)
            return cameraSize;
        isChangeSize = true;
        (targetCameraSize, targetFog) = (cameraSizeList[id - 1], fogDistance[id - 1]);
        return targetCameraSize;
    }

    /// <summary>Whether waves can ask for this size; 0 leaves it as it is.</summary>
    public bool HasSize(int id) => id >= 0 && id <= cameraSizeList.Count;

    /// <summary>Glides to a story at an arena, which takes the stick from the player. All who stand between two corners are seen above its panel.</summary>
    public void MoveToBossAround(Vector3 low, Vector3 high, float moveT)
    {
        high.Z += StoryHeadroom;
        var size = MathF.Max(StoryNearness, MathF.Max((high.X - low.X + StoryMargin) / StoryWidth, (high.Z - low.Z) / StoryDepth));
        var middle = (low + high) / 2;
        isIgnorePlayMove = true;
        Node.Stop();
        Node.Motion().MoveTo(middle + new Vector3(0, height, -distance - StoryAhead) * size, moveT).Real();
        PlayerDataMgr.Instance.OnControlJoyStickAction.Raise(true);
    }

    /// <summary>Comes back over the hero and returns the stick.</summary>
    public void MoveToPlayerUp(float moveT)
    {
        isIgnorePlayMove = true;
        Node.Stop();
        Node.Motion().MoveTo(Behind(), moveT).Real().AtEnd(() =>
        {
            isIgnorePlayMove = false;
            PlayerDataMgr.Instance.OnControlJoyStickAction.Raise(false);
        });
    }

    /// <summary>A blow that shakes the ground: the eye is thrown down, and swings back by itself.</summary>
    public void Jolt(float speed) => velocity.Y -= speed;

    public void SetBoundsLimit(int lx, int lz) => (limit_x, limit_z) = (lx, lz);

    // After everybody has moved, so that the hero never trembles in the picture.
    protected override void OnLateFrame()
    {
        var delta = GameTime.Delta;
        if (isChangeSize)
        {
            cameraSize = Smooth.Toward(cameraSize, targetCameraSize, ref changeSizeSmooth, changeSizeSmoothTime, delta);
            if (MathF.Abs(cameraSize - targetCameraSize) <= SizeReached)
                (isChangeSize, Fog) = (false, targetFog);
        }
        if (isFresh || isIgnorePlayMove)
            (wanted, velocity) = (Wanted(), Vector3.Zero);
        if (isIgnorePlayMove)
        {
            offset = lean = leanVelocity = Vector3.Zero;
            sightLeft = 0;
            return;
        }
        var at = isFresh ? wanted : Smooth.After(Node.Position - offset, Wanted(), ref wanted, ref velocity, smoothness, delta);
        offset = Tremble(delta) + Lean();
        Node.Position = at + offset;
        isFresh = false;
        Fog = Smooth.Toward(Fog, targetFog, ref changeFogSmooth, changeSizeSmoothTime, delta);
    }

    /// <summary>The field slows down for a moment. Whatever sets the clock meanwhile is left alone; whoever holds it gives it back as he found it.</summary>
    public void HoldBreath()
    {
        GameManager.Instance.SetTimeScale_Force(SlowScale);
        Run(BreatheAgain());

        static IEnumerator<Wait> BreatheAgain()
        {
            yield return Wait.Real(SlowTime);
            while (GameTime.Scale == 0)
                yield return Wait.Frame;
            if (GameTime.Scale == SlowScale)
                GameManager.Instance.SetTimeScale_Recover();
        }
    }

    /// <summary>On real time, so that it arrives while the field is slowed down.</summary>
    private Vector3 Lean()
    {
        var way = (sightLeft -= RealTime.Delta) > 0 ? (sight - Player.Instance.Node.Position) with { Y = 0 } : Vector3.Zero;
        if (!leavesHero)
            way = Vector3.Clamp(way / 2, -MostLean * cameraSize, MostLean * cameraSize);
        return lean = Smooth.Toward(lean, way, ref leanVelocity, LeanTime, RealTime.Delta);
    }

    private Vector3 Tremble(float delta)
    {
        if (shakeLeft <= 0)
            return Vector3.Zero;
        shakeLeft -= delta;
        var reach = shakeStrength * Math.Max(0, shakeLeft) / shakeTime;
        return new(reach * MathF.Sin(shakeLeft * 71), 0, reach * MathF.Sin(shakeLeft * 53 + 1));
    }

    private Vector3 Behind() => Player.Instance.Node.Position + new Vector3(0, height, -distance) * cameraSize;

    private Vector3 Wanted()
    {
        var at = Behind();
        if (limit_x > 0)
            at.X = Within(at.X, -limit_x / 2f + cameraSize * limit_left, limit_x / 2f - cameraSize * limit_right);
        if (limit_z > 0)
        {
            var back = cameraSize * distance;
            at.Z = Within(at.Z + back, -limit_z / 2f + cameraSize * limit_down, limit_z / 2f - cameraSize * limit_up) - back;
        }
        return at;
    }

    /// <summary>Between both borders; in the middle of the stage where it is too narrow for that.</summary>
    private static float Within(float at, float low, float high) => high <= low ? 0 : Math.Clamp(at, low, high);
}
