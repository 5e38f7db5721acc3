/*
 * Copies a tree in two passes. Shell first makes the nodes and empty components and notes each
 * original with its copy in made; then Fields fills the components, with Value deciding what is
 * shared, swapped for its copy or rebuilt. A Copier serves one Copy, because made would refuse the
 * same original twice, while Plans is shared by all.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Content;

/// <summary>
/// Copies an object with all below it. Public fields are copied; what they hold of the original's own objects becomes the
/// copy's, everything outside stays the same.
/// </summary>
internal sealed class Copier
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Plans = new();

    private readonly Dictionary<object, object> made = [];

    public Node Copy(Node from)
    {
        var copy = Shell(from);
        // Fields wait until here because a component may refer to an object further down, whose
        // copy must already be in made.
        foreach (var (old, fresh) in made.ToArray())
            if (old is Component)
                Fields(old, fresh);
        return copy;
    }

    private Node Shell(Node from)
    {
        var copy = new Node(from.Name) { Tag = from.Tag, Layer = from.Layer };
        made.Add(from, copy);
        copy.LocalPosition = from.LocalPosition;
        copy.LocalRotation = from.LocalRotation;
        copy.Scale = from.Scale;
        from.Area?.CopyTo(copy);
        foreach (var component in from.Components)
        {
            var fresh = (Component)Activator.CreateInstance(component.GetType())!;
            fresh.Enabled = component.Enabled;
            made.Add(component, fresh);
            copy.Add(fresh);
        }
        foreach (var child in from.Children)
            copy.Add(Shell(child));
        copy.On = from.On;
        return copy;
    }

    private void Fields(object from, object to)
    {
        foreach (var field in Plan(from.GetType()))
            field.SetValue(to, Value(field.GetValue(from)));
    }

    private object? Value(object? value)
    {
        switch (value)
        {
            case null or string or ValueType or IShared or Delegate:
                return value;
            case Node or Component:
                // Not found in made means outside the copied tree, so the reference stays.
                return made.GetValueOrDefault(value, value);
            case Array old:
                var array = Array.CreateInstance(old.GetType().GetElementType()!, old.Length);
                for (var i = 0; i < old.Length; i++)
                    array.SetValue(Value(old.GetValue(i)), i);
                return array;
            case IList old:
                var list = (IList)Activator.CreateInstance(old.GetType())!;
                foreach (var entry in old)
                    list.Add(Value(entry));
                return list;
            default:
                // Needs a constructor without parameters. Records are not noted in made: two
                // fields holding the same one get two copies, and records must not refer to each
                // other in a circle.
                var record = Activator.CreateInstance(value.GetType())!;
                Fields(value, record);
                return record;
        }
    }

    /// <summary>
    /// Readonly fields are left out, so they keep what the constructor gave them.
    /// </summary>
    private static FieldInfo[] Plan(Type type) =>
        Plans.GetOrAdd(type, static t => [.. t.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(f => !f.IsInitOnly)]);
}
