using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A button on which the player jumps to change what he can do.</summary>
public abstract class AbilityButton : KorruActor
{
    private const float SecondsBeforeNotice = 0.5f;

    public string pressedSprite = "",
        originalSprite = "";
    public string pressSound = "";

    public bool hasActivated;

    /// <summary>The actor whom the player steers now.</summary>
    protected static KorruActor Player => GameManager.Instance.player!;

    protected static KorruController Controller => Player.slots.controller!;

    /// <summary>The player's attacks; null when he isn't duzu.</summary>
    protected static Booster.Attacks? Weapons => (Player as Booster)?.attacks;

    protected static DataManager Learnt => DataManager.Instance;

    /// <summary>Gives the player his bounce, without which he couldn't press the button.</summary>
    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == Tag_Name.Player)
            AddBounceState();
    }

    public override void OnBouncedOn(Collider by)
    {
        if (hasActivated)
            return;
        PlaySound(pressSound);
        LevelFeedback.AskForShakeInVain();
        AddMechanic();
        Run(Notice());
        Press();
    }

    protected virtual void Press() => Switch(isDown: true);

    protected void Switch(bool isDown)
    {
        hasActivated = isDown;
        if (slots.collider is { } box)
            box.Enabled = !isDown;
        slots.anim?.Play(isDown ? pressedSprite : originalSprite, from: 0);
    }

    private IEnumerator<float> Notice()
    {
        yield return SecondsBeforeNotice;
        DialogueManager.Instance.Show(DialogueManager.Pages(GetAbilityDescription()));
    }

    public abstract void AddMechanic();

    public abstract string GetAbilityDescription();

    protected static void AddBounceState()
    {
        if (Controller.bounceState is { } bounce)
            bounce.isEnabled = true;
    }
}
