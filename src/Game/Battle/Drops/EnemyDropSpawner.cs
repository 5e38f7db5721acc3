using System.Numerics;

namespace Tovik.Game.Battle;

/// <summary>Owns all that a run leaves on the ground: gems, pickups and loot.</summary>
public sealed class EnemyDropSpawner : Component
{
    public static EnemyDropSpawner Instance
    {
        get => Global<EnemyDropSpawner>.Value!;
        private set => Global<EnemyDropSpawner>.Value = value;
    }

    /// <summary>How near the hero must come to a drop.</summary>
    public float CollectRadius { get; private set; } = 3;
    public List<Node> ExpList { get; } = [];
    public List<Node> propList { get; } = [];
    public List<Node> dropList { get; } = [];

    protected override void OnWake() => Instance = this;

    public void CreateExp_Start() { }
    public Vector3 RandomEnemyPos(Vector2 limitVector) => default;
    public void SpawnerDrop(int probabilityId, Vector3 pos) { }
    public void SpawnerDrop_Item(int itemId, Vector3 pos) { }
    public void CollectAllExp() { }
    public void CollectExpByDistance(float radius) { }
    public void Clear() { }
}
