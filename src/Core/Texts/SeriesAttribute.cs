namespace Tovik.Core;

/// <summary>Marks the id of the first of several texts that follow one another, and says how many they are. The build asks for all of them.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SeriesAttribute(int length) : Attribute
{
    public int Length => length;
}
