namespace EmberWilds.KorruEngine;

/// <summary>Remembers which things of the levels have been taken.</summary>
public sealed class ObjectDisablerManager : Component
{
    private static ObjectDisablerManager? instance;

    /// <summary>Things that stay away until the player leaves the adventure.</summary>
    private readonly HashSet<string> fullSessionDisabledObjects = [];

    /// <summary>Things that are back after duzu's next death.</summary>
    private readonly HashSet<string> singleLifeDisabledObjects = [];

    public static ObjectDisablerManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void MarkObjectForSingleLifeDisable(string thingId) => singleLifeDisabledObjects.Add(thingId);

    public void MarkObjectForFullSessionDisable(string thingId) => fullSessionDisabledObjects.Add(thingId);

    public bool GetIfObjectIsDisabled(string thingId) =>
        singleLifeDisabledObjects.Contains(thingId) || fullSessionDisabledObjects.Contains(thingId);

    public void ResetSingleLifeDisabledObjects() => singleLifeDisabledObjects.Clear();

    public void ResetFullSessionDisabledObjects() => fullSessionDisabledObjects.Clear();

    public void ResetAll()
    {
        ResetSingleLifeDisabledObjects();
        ResetFullSessionDisabledObjects();
    }
}
