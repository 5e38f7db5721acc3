/*
 * Wraps one value so that arguments of different types can all be passed as Params, for instance
 * to a popup's SetParam. The generic base keeps the value, and each sealed class overrides the one
 * getter that fits its type.
 */
using System.Numerics;

namespace Tovik.Core;

public abstract class AbsParams<T>(T value) : Params
{
    protected readonly T mVal = value;

    /// <summary>
    /// The same value without its type; an int, bool or Vector3 is boxed here.
    /// </summary>
    internal override object? Value => mVal;
}

public sealed class Param_int(int value) : AbsParams<int>(value)
{
    public override int GetInt() => mVal;
}

public sealed class Param_bool(bool value) : AbsParams<bool>(value)
{
    public override bool GetBool() => mVal;
}

/// <summary>
/// Null may be wrapped too, so a null from GetString can be the argument itself.
/// </summary>
public sealed class Param_string(string? value) : AbsParams<string?>(value)
{
    public override string? GetString() => mVal;
}

public sealed class Param_Vector3(Vector3 value) : AbsParams<Vector3>(value)
{
    public override Vector3 GetVector3() => mVal;
}

public sealed class Param_object(object? value) : AbsParams<object?>(value)
{
    public override object? Getobject() => mVal;
}

public sealed class Param_del(Action? value) : AbsParams<Action?>(value)
{
    public override Action? GetDel() => mVal;
}

public sealed class Param_Sprite(Picture? value) : AbsParams<Picture?>(value)
{
    public override Picture? GetSprite() => mVal;
}
