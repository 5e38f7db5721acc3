namespace Tovik.Game;

/// <summary>What a bomb of the swarm is doing.</summary>
public enum BoomBulletState { Idle, Follow, Activation, Fly, Die }
