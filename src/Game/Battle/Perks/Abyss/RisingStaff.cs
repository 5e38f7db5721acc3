namespace Tovik.Game;

/// <summary>A hit raises an abyss staff beside him: his own when he has that weapon. Its time is that of the recharge.</summary>
internal sealed class RisingStaff(float recharge) : TimedPerk("BeHurtCreateAbyssStaff", recharge)
{
    public override void OnHurt(int loss, float left, bool isFar)
    {
        if (!IsOn)
            Begin();
    }

    protected override void Give(bool on)
    {
        if (!on)
            return;
        var info = Levels.GetCurWeaponInfo(Enums.WeaponType.AbyssStaff, WeaponSkillInfo.LastPlainLevel);
        var staff = Looks.Play(info.IsLastForm ? Looks.abyssStaffRed : Looks.abyssStaff);
        (staff.Rotation, staff.Scale) = (Hero.Node.Rotation, new(info.size));
        staff.Get<AbyssStaff>()!.InitData(info, Hero.Node.Position + Hero.Node.Forward);
        Sound(Looks.staffRises);
    }
}
