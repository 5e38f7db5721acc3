namespace Tovik.Runtime.Objects;

internal interface ICall
{
    static abstract void Call(Component component);
}

/// <summary>The components that get one kind of call. Who joins during a pass gets it from the next one on.</summary>
internal sealed class Phase<TCall>(int place) where TCall : struct, ICall
{
    private Component?[] members = new Component?[64];
    private int count;
    private int gaps;

    public void Add(Component component)
    {
        if (component.Places![place] >= 0)
            return;
        if (count == members.Length)
            Array.Resize(ref members, count * 2);
        component.Places[place] = count;
        members[count++] = component;
    }

    public void Remove(Component component)
    {
        var index = component.Places![place];
        if (index < 0)
            return;
        members[index] = null;
        component.Places[place] = -1;
        gaps++;
    }

    public void Run()
    {
        Close();
        var end = count;
        for (var i = 0; i < end; i++)
        {
            try
            {
                // The guard stands outside the inner loop: it costs once a pass, not once a member.
                for (; i < end; i++)
                    if (members[i] is { Started: true } component)
                        TCall.Call(component);
            }
            catch (Exception error)
            {
                World.Current.Log.Failure(members[i], error);
            }
        }
    }

    private void Close()
    {
        // Moving up touches every member: a few gaps are cheaper to step over.
        if (gaps * 4 <= count)
            return;
        var to = 0;
        for (var from = 0; from < count; from++)
        {
            if (members[from] is not { } component)
                continue;
            component.Places![place] = to;
            members[to++] = component;
        }
        Array.Clear(members, to, count - to);
        (count, gaps) = (to, 0);
    }
}
