namespace Tovik.Bake.Check;

/// <summary>A mistake, and the line in which to mend it; 0 where only the file is known.</summary>
public readonly record struct Finding(string File, string What, int Line = 0)
{
    /// <summary>In the first line of a file that has this word, or beside it.</summary>
    public static Finding By(string word, string file, string what) =>
        new(file, what, Array.FindIndex(System.IO.File.ReadAllLines(file), line => line.Contains(word)) + 1);

    public override string ToString() => Line > 0 ? $"{File}({Line}): {What}" : $"{File}: {What}";
}
