/*
 * Holders of two or three values in writable fields; as plain classes they compare by reference,
 * not by content.
 */
namespace Tovik.Core;

/// <summary>Plain records of a few values.</summary>
public static class ObjectArray
{
    public sealed class Prop<T1, T2>(T1 t1, T2 t2)
    {
        public T1 paramT1 = t1;
        public T2 paramT2 = t2;
    }

    public sealed class Prop<T1, T2, T3>(T1 t1, T2 t2, T3 t3)
    {
        public T1 paramT1 = t1;
        public T2 paramT2 = t2;
        public T3 paramT3 = t3;
    }
}
