namespace Tovik.Tables;

/// <summary>A content file that cannot be read. The message names the file, the line and the column.</summary>
public sealed class SheetException(string message, Exception? cause = null) : Exception(message, cause);
