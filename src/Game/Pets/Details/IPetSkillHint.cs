namespace Tovik.Game;

/// <summary>A screen with skill slots, and with a bubble that says what a skill does.</summary>
public interface IPetSkillHint
{
    void ShowDesHint(UIMgr.DescribeClassHigh dc);
}
