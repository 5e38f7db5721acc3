namespace Tovik.Runtime.Content;

/// <summary>A value that never changes: copies of an object share it.</summary>
public interface IShared;
