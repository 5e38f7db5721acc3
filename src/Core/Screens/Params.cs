/*
 * Wraps the one argument handed to a dialog or tip, so that a single parameter type serves them
 * all. UIMgr.ShowDlg and ShowTip pass a raw value through Factory.Of, which picks the wrapper by
 * runtime type. UIScreen then takes Value out again and checks it against its own argument type; a
 * null Value counts there as no argument.
 */
using System.Numerics;

namespace Tovik.Core;

/// <summary>The one argument of a dialog or tip. It holds a value of one kind, and only that kind's getter gives it back.</summary>
public abstract class Params
{
    /// <summary>
    /// Its runtime type decides: an int given to a UIScreen of string is logged as an error and not
    /// delivered.
    /// </summary>
    internal abstract object? Value { get; }

    /// <summary>
    /// Throws unless the subclass overrides it, so the caller must know the kind beforehand.
    /// </summary>
    public virtual int GetInt() => throw new NotImplementedException();

    public virtual bool GetBool() => throw new NotImplementedException();

    public virtual string? GetString() => throw new NotImplementedException();

    public virtual Vector3 GetVector3() => throw new NotImplementedException();

    public virtual object? Getobject() => throw new NotImplementedException();

    public virtual Action? GetDel() => throw new NotImplementedException();

    public virtual Picture? GetSprite() => throw new NotImplementedException();

    public static class Factory
    {
        /// <summary>For a value of any kind.</summary>
        public static Params Of(object value) => value switch
        {
            int number => Create(number),
            bool flag => Create(flag),
            string text => Create(text),
            Vector3 point => Create(point),
            Action action => Create(action),
            Picture picture => Create(picture),
            _ => Create(value),
        };

        public static Param_int Create(int value) => new(value);

        public static Param_bool Create(bool value) => new(value);

        public static Param_string Create(string? value) => new(value);

        public static Param_Vector3 Create(Vector3 value) => new(value);

        public static Param_object Create(object? value) => new(value);

        public static Param_del Create(Action? value) => new(value);

        public static Param_Sprite Create(Picture? value) => new(value);
    }
}
