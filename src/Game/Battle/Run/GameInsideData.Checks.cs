namespace Tovik.Game;

// Whether a stored run can go on. Its text may be damaged, or older than the tables.
public sealed partial class GameInsideData
{
    private static bool IsPlayable(PlayerInsideData data)
    {
        var type = (Enums.StageType)data.chapterType;
        var tables = ConfigAssetsMgr.Instance;
        if (data is not { roleLevel: > 0, nextRoleExp: > 0, seconds: >= 0 } || !Enum.IsDefined(type) || !CameraFollow.Instance.HasSize(data.cameraParamId))
            return false;
        if (data.chapterId < 1 || data.chapterId > tables.StagesOf(type).MaxStageNum())
            return false;
        return (!type.IsChallenge() || tables.StagesOf(type).GetInfo(data.chapterId)!.isHaveChallenge) && Picks(data.tovikData).All(pick => pick.Level <= TopLevel(pick.Type));
    }

    private static int TopLevel(int type) => OptionKind.IsWeapon(type)
        ? ConfigAssetsMgr.Instance._weaponSkillConfig.MaxLevel((Enums.WeaponType)type)
        : ConfigAssetsMgr.Instance._attributeSkillConfig.MaxLevel((Enums.AttributeType)type);

    /// <summary>The options of a stored run, without those that this edition doesn't know.</summary>
    private static IEnumerable<(int Type, int Level)> Picks(string tovikData)
    {
        foreach (var piece in tovikData.Split('/', StringSplitOptions.RemoveEmptyEntries))
            if (piece.Split(',') is [var id, var times, ..] && int.TryParse(id, out var type) && int.TryParse(times, out var level) &&
                type <= LastOption && Enum.IsDefined((Enums.TovikOptionsType)type))
                yield return (type, level);
    }

    /// <summary>Resumes a run. When anything fails in it, the field is cleared and the record erased.</summary>
    private bool Survives(PlayerInsideData data)
    {
        var log = World.Current.Log;
        var failed = false;
        // Components and routines don't throw at their caller: they tell the log.
        log.Line += Hear;
        try
        {
            Resume(data);
        }
        catch (Exception error)
        {
            log.Failure("The stored run", error);
        }
        log.Line -= Hear;
        if (!failed)
            return true;
        UIMgr.Instance.ChangeWindow(UIWindowID.None);
        ClearScene();
        return false;

        void Hear(bool isError, string _) => failed |= isError;
    }
}
