namespace Tovik.Game;

/// <summary>The light of a quality behind a piece.</summary>
public sealed class UIEquipmentEffectShow : Component
{
    public List<EffectInfo> effectList = [];

    /// <param name="isItemS">For a small cell, where that quality has a light for one.</param>
    public void SetEffect(Enums.EquipmentQuality qua, bool isItemS)
    {
        foreach (var effect in effectList)
        {
            var isSmall = isItemS && effect.effectGo_S != null;
            effect.effectGo.On = effect.quality == qua && !isSmall;
            effect.effectGo_S?.On = effect.quality == qua && isSmall;
        }
    }

    public sealed class EffectInfo
    {
        public Enums.EquipmentQuality quality;
        public Node effectGo = null!;
        public Node? effectGo_S;
    }
}
