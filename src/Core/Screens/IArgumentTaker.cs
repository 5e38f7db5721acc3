namespace Tovik.Core;

/// <summary>A screen's script, whatever the type of its argument.</summary>
internal interface IArgumentTaker
{
    void Take(Params? p);
}
