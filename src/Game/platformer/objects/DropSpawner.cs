namespace EmberWilds.KorruEngine;

/// <summary>Leaves something behind when its owner dies.</summary>
public sealed class DropSpawner : Component
{
    public sealed class ObjectToDrop
    {
        public string attackName = "";
        public SceneObject? templateToDrop;
    }

    /// <summary>
    /// The object that is left behind. <see cref="SetDropObject"/> replaces that object if <see cref="objectsToDrop"/>
    /// has one for the player's present attack.
    /// </summary>
    public SceneObject? objectToSpawn;
    public List<ObjectToDrop> objectsToDrop = [];

    public static string PlainName(SceneObject o) => o.Name.Split('(')[0].TrimEnd();

    public void SetDropObject()
    {
        foreach (var attack in GameManager.Instance.player?.Object.AllBelow<Attack>() ?? [])
            if (
                attack is { isEnabled: true, Object.ActiveInHierarchy: true }
                && objectsToDrop.Find(drop => drop.attackName == PlainName(attack.Object)) is { } chosen
            )
            {
                objectToSpawn = chosen.templateToDrop;
                return;
            }
    }

    /// <summary>Lets a thing fall out.</summary>
    public SceneObject? DropObject()
    {
        SetDropObject();
        if (objectToSpawn?.Clone(Object.Parent) is not { } drop)
            return null;
        drop.Name = objectToSpawn.Name;
        drop.Position = Position;
        drop.Find<KorruObject>()?.SetPosition(Position);
        if (drop.Find<KorruPhysics>() is { } body)
            body.willSnapToFloorOnStart = false;
        return drop;
    }
}
