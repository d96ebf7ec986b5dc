namespace EmberWilds.KorruEngine;

/// <summary>Leads from level to level, and puts the players to their places.</summary>
public sealed class KorruSceneManager : Component
{
    private static KorruSceneManager? instance;

    public bool isLoadingNewScene;

    public static KorruSceneManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public string GetCurrentLevel() => NotBuilt.Yet<string>();
}
