using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A button on which the player jumps. It changes what he can do, and a moment later a text explains the change.</summary>
public abstract class AbilityButton : KorruActor
{
    private const float SecondsBeforeNotice = 0.5f;

    /// <summary>Animations of the button's figure: while it is down, and while it is up.</summary>
    public string pressedSprite = "",
        originalSprite = "";
    public string pressSound = "";

    /// <summary>True while the button is down.</summary>
    public bool hasActivated;

    /// <summary>The actor who plays now: another may have taken the place of duzu, the adventure's hero.</summary>
    protected static KorruActor Player => GameManager.Instance.player!;

    /// <summary>The player's present controller.</summary>
    protected static KorruController Controller => Player.slots.controller!;

    /// <summary>The player's blows and shots; null when he isn't duzu.</summary>
    protected static Booster.Attacks? Weapons => (Player as Booster)?.attacks;

    /// <summary>What the player has learnt from buttons in this level.</summary>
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

    /// <summary>Presses the button, or lets it come up again.</summary>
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

    /// <summary>The key of the text that the button shows once the change is made.</summary>
    public abstract string GetAbilityDescription();

    protected static void AddBounceState()
    {
        if (Controller.bounceState is { } bounce)
            bounce.isEnabled = true;
    }
}
