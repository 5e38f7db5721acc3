namespace Tovik.Protocol;

/// <summary>Why a server cannot start, in words for whoever started it.</summary>
public sealed class ServerException(string message, Exception? cause = null, Obstacle obstacle = Obstacle.Other) : IOException(message, cause)
{
    /// <summary>By this the game says in the player's language what he can do.</summary>
    public Obstacle Obstacle => obstacle;
}
