namespace Tovik.Server;

/// <summary>Why a server cannot start, in words for whoever started it.</summary>
public sealed class ServerException(string message, Exception? cause = null) : IOException(message, cause);
