namespace EmberWilds.KorruEngine;

/// <summary>Remembers which things of the levels have been taken.</summary>
public sealed class ObjectDisablerManager : Component
{
    private static ObjectDisablerManager? instance;

    private readonly HashSet<string> fullSessionDisabledObjects = [];
    private readonly HashSet<string> singleLifeDisabledObjects = [];

    public static ObjectDisablerManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void MarkObjectForSingleLifeDisable(string spawnString) => singleLifeDisabledObjects.Add(spawnString);

    public void MarkObjectForFullSessionDisable(string spawnString) => fullSessionDisabledObjects.Add(spawnString);

    public bool GetIfObjectIsDisabled(string spawnString) =>
        singleLifeDisabledObjects.Contains(spawnString) || fullSessionDisabledObjects.Contains(spawnString);

    public void ResetSingleLifeDisabledObjects() => singleLifeDisabledObjects.Clear();

    public void ResetFullSessionDisabledObjects() => fullSessionDisabledObjects.Clear();

    public void ResetAll()
    {
        ResetSingleLifeDisabledObjects();
        ResetFullSessionDisabledObjects();
    }
}
