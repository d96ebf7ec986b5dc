using System.Globalization;

namespace EmberWilds.KorruEngine;

/// <summary>Keeps a thing out of its level once it was taken: until the player dies, or until he leaves the adventure.</summary>
public sealed class ObjectDisabler : Component
{
    public enum DisableDuration
    {
        SingleLife,
        FullSession,
    }

    public DisableDuration disableDuration;

    /// <summary>Level, name and place identify the thing.</summary>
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

    /// <summary>Takes effect when the level is loaded again.</summary>
    public void MarkForDisable()
    {
        var manager = ObjectDisablerManager.Instance;
        if (disableDuration == DisableDuration.FullSession)
            manager.MarkObjectForFullSessionDisable(spawnString);
        else
            manager.MarkObjectForSingleLifeDisable(spawnString);
    }
}
