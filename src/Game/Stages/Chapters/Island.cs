namespace Tovik.Game;

/// <summary>A stage as a piece of land in the air, with its boss and the creatures that one meets there most.</summary>
public sealed class Island : Component
{
    public Image landImage = null!;
    public IslandFigure boss = null!;
    public List<IslandFigure> figureList = [];

    /// <summary>What a place that is not reached yet, and those who live there, are tinted with.</summary>
    public Color lockedLand;
    public Color lockedFigure;

    /// <summary>Its figures move.</summary>
    public bool IsAlive { get; set; }

    public void Show(StageInfo stage, bool isLocked = false)
    {
        var tables = ConfigAssetsMgr.Instance;
        // A picture that came with an update has no bare land, and its figures painted in.
        var land = Pictures.Find($"islands/{stage.iconName}");
        landImage.picture = land ?? tables._chapterIconConfig.GetSprite(stage.iconName);
        (landImage.grey, landImage.color) = (isLocked, isLocked ? lockedLand : Color.White);
        var waves = land == null ? [] : tables._waveEnemyConfig.WavesOf(stage).ToList();
        var common = waves.SelectMany(wave => wave.ListEnemyId).CountBy(id => id).OrderByDescending(kind => kind.Value).Select(kind => kind.Key)
            .Concat(waves.SelectMany(wave => wave.specialEnemyIdList)).Distinct().ToList();
        var tint = isLocked ? lockedFigure : Color.White;
        boss.Show(waves.LastOrDefault()?.specialEnemyIdList.FirstOrDefault() ?? 0, tint);
        for (var i = 0; i < figureList.Count; i++)
            figureList[i].Show(common.ElementAtOrDefault(i), tint);
    }

    public void ShowBare(Picture land)
    {
        landImage.picture = land;
        foreach (var figure in figureList.Append(boss))
            figure.Show(0, Color.White);
    }
}
