/*
 * Builds a graphics program from a vertex and a fragment file and hands it values by name. The
 * constructor throws unless both files exist and link. Values go to whichever program is bound, so
 * Use has to come before Set.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;
using Tovik.Runtime.Content;

namespace Tovik.Window.Graphics;

/// <summary>A pair of programs from the folder content/shaders.</summary>
internal sealed unsafe class Shader : IDisposable
{
    private readonly Dictionary<string, int> places = [];

    public Shader(string corners, string pixels)
    {
        var folder = Path.Combine(Library.Folder, "shaders");
        var (vertex, fragment) = (Path.Combine(folder, corners + ".vert"), Path.Combine(folder, pixels + ".frag"));
        foreach (var file in (string[])[vertex, fragment])
            if (!File.Exists(file))
                throw new FileNotFoundException($"The shader {file} is missing.", file);
        // Raylib falls back to its default program when linking fails, so that id counts as
        // failure just as 0 does.
        Id = Raylib.LoadShaderFromMemory(File.ReadAllText(vertex), File.ReadAllText(fragment)).Id;
        if (Id == 0 || Id == Rlgl.GetShaderIdDefault())
            throw new InvalidDataException($"The shader {fragment} can't be compiled together with {vertex}; the lines above say why.");
    }

    public uint Id { get; }

    public void Use() => Rlgl.EnableShader(Id);

    /// <summary>
    /// System.Numerics keeps the translation in the last row, raylib in the last column.
    /// </summary>
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(Place(name), Matrix4x4.Transpose(value));

    public void Set(string name, Vector2 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Dispose() => Rlgl.UnloadShaderProgram(Id);

    private int Place(string name)
    {
        if (places.TryGetValue(name, out var place))
            return place;
        // OpenGL wants a closing zero byte. An unknown name gives -1, remembered too, and setting
        // it does nothing.
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0"))
            return places[name] = Rlgl.GetLocationUniform(Id, (sbyte*)text);
    }
}
