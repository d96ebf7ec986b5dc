namespace EmberWilds.KorruEngine;

/// <summary>Remembers which things of the levels have been taken.</summary>
public sealed class ObjectDisablerManager : Component
{
    private static ObjectDisablerManager? instance;

    /// <summary>They stay away until the levels begin anew.</summary>
    private readonly HashSet<string> fullSessionDisabledObjects = [];

    /// <summary>They are back after duzu's next death.</summary>
    private readonly HashSet<string> singleLifeDisabledObjects = [];

    public static ObjectDisablerManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    /// <summary>It was taken, and is back after duzu's next death.</summary>
    public void MarkObjectForSingleLifeDisable(string thingId) => singleLifeDisabledObjects.Add(thingId);

    /// <summary>It was taken; it stays away until the levels begin anew.</summary>
    public void MarkObjectForFullSessionDisable(string thingId) => fullSessionDisabledObjects.Add(thingId);

    /// <summary>Whether it was taken and must not be there.</summary>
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
