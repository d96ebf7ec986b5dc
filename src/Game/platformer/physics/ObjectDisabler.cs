using System.Globalization;

namespace EmberWilds.KorruEngine;

/// <summary>Lets a thing that was taken stay away: until the player dies, or until the levels begin anew.</summary>
public sealed class ObjectDisabler : Component
{
    public enum DisableDuration
    {
        SingleLife,
        FullSession,
    }

    public DisableDuration disableDuration;

    /// <summary>Level, name and place: tells this thing from all others.</summary>
    public string spawnString = "";
    public bool isDisabled;

    protected override void Awake()
    {
        string level = KorruSceneManager.Instance.GetCurrentLevel();
        spawnString = string.Create(
            CultureInfo.InvariantCulture,
            $"{level}_{Object.Name}_{Position.X:0.00}_{Position.Y:0.00}"
        );
        isDisabled = ObjectDisablerManager.Instance.GetIfObjectIsDisabled(spawnString);
        if (isDisabled)
            Object.Active = false;
    }

    /// <summary>It stays away when the level is loaded again. Now it is left as it is.</summary>
    public void MarkForDisable()
    {
        var manager = ObjectDisablerManager.Instance;
        if (disableDuration == DisableDuration.FullSession)
            manager.MarkObjectForFullSessionDisable(spawnString);
        else
            manager.MarkObjectForSingleLifeDisable(spawnString);
    }
}
