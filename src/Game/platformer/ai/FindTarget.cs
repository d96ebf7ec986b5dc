namespace EmberWilds.KorruEngine;

/// <summary>The target of a switch or of a part of an AI, and how it is found.</summary>
public sealed class FindTargetData
{
    public enum TargetType
    {
        Player,
        Name,
        Transform,
    }

    public TargetType targetType;

    /// <summary>
    /// The target. For <see cref="TargetType.Transform"/> the level's file names it; for other types it is looked for.
    /// </summary>
    public SceneObject? otherTransform;
    public string targetName = "";

    /// <summary>False while a level loads, until the player has his place in it.</summary>
    public bool hasFoundTarget = true;

    public SceneObject? Target => otherTransform is { Exists: true } found ? found : null;

    public void Clear()
    {
        if (targetType != TargetType.Transform)
            otherTransform = null;
    }
}

/// <summary>Looks for the target that an action, event, branch or movement of an AI needs.</summary>
public sealed class FindTargetMethods : Component
{
    public FindTargetData? findTargetData;

    public SceneObject? Find(FindTargetData data)
    {
        if (data.Target == null)
            GetTarget(data);
        return data.Target;
    }

    public void GetTarget(FindTargetData data)
    {
        findTargetData = data;
        switch (data.targetType)
        {
            case FindTargetData.TargetType.Player when KorruSceneManager.Instance.isLoadingNewScene:
                KorruSceneManager.Instance.OnPlayerPositioned -= OnPlayerPositioned;
                KorruSceneManager.Instance.OnPlayerPositioned += OnPlayerPositioned;
                data.hasFoundTarget = false;
                break;
            case FindTargetData.TargetType.Player:
                GetPlayer();
                break;
            case FindTargetData.TargetType.Name:
                data.otherTransform = Object.FindInLevel(data.targetName) ?? data.otherTransform;
                break;
        }
    }

    public void GetPlayer() =>
        findTargetData!.otherTransform = GameManager.Instance.players.FirstOrDefault()?.Object;

    public void OnPlayerPositioned()
    {
        OnDestroy();
        GetPlayer();
        findTargetData!.hasFoundTarget = true;
    }

    protected override void OnDestroy()
    {
        if (KorruSceneManager.IfThere is { } scenes)
            scenes.OnPlayerPositioned -= OnPlayerPositioned;
    }
}
