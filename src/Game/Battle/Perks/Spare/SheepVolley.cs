namespace Tovik.Game;

/// <summary>Fires so many sheep shots, one after another, each at anybody in reach. No line adds it yet.</summary>
public sealed class SheepVolley(Template shot, float shootSheepInterival, int shootSheepNum) : Perk
{
    private float waited;

    public override void OnFrame(float delta)
    {
        if (shootSheepNum <= 0 || (waited += delta) < shootSheepInterival || Hero.GetEnyoneEnemy(0) is not { } target)
            return;
        waited = 0;
        shootSheepNum--;
        Looks.Play(shot).Rotation = Turn.Look((target.Position - Hero.Node.Position) with { Y = 0 });
    }
}
