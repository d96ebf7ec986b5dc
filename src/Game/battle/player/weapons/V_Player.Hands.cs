namespace EmberWilds;

/// <summary>Which of the hero's hands are drawn.</summary>
public enum HandsShown
{
    None,

    /// <summary>The one that carries the weapon.</summary>
    Main,

    /// <summary>The two that aim a gun.</summary>
    Gun,
}

// Arms and weapon are figures of their own, which the body draws with itself
public partial class V_Player
{
    /// <summary>The hand that carries the weapon.</summary>
    public Figure? playerHandSp;

    /// <summary>The two hands that aim a gun: with A there is always B.</summary>
    public Figure? playerHand_A_Sp,
        playerHand_B_Sp;

    /// <summary>All hands that were made, by the key of their weapon.</summary>
    public Dictionary<string, Figure> handGameObjectDict = [],
        handAGameObjectDict = [],
        handBGameObjectDict = [];

    /// <inheritdoc cref="playerHandSp"/>
    public Figure? handAnim => playerHandSp;

    /// <inheritdoc cref="playerHand_A_Sp"/>
    public Figure? handAnim_A => playerHand_A_Sp;

    /// <summary>The hand at the grip of a gun.</summary>
    public Figure? GripHand => handAnim_A;

    /// <inheritdoc cref="playerHand_B_Sp"/>
    public Figure? handAnim_B => playerHand_B_Sp;

    /// <summary>The hand with the muzzle; null while he holds no gun.</summary>
    public Figure? BarrelHand => handAnim_B;

    /// <summary>He carries it, but his hands are empty: he talks to friends.</summary>
    public bool IsWeaponAway
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            DressHands();
            Movement.RefreshPose();
        }
    }

    /// <summary>Frozen or dizzy.</summary>
    public static bool IsFrozenOrStunned => Registry.IsFrozen || Registry.IsStunned;

    /// <param name="takesInHand">False only makes the hands that go with the weapon, so that they are there when he draws it.</param>
    public void updateHandAnimByWeapon(string familyKey, bool takesInHand)
    {
        if (!handGameObjectDict.ContainsKey(familyKey))
            MakeHands(familyKey);
        if (!takesInHand || !handGameObjectDict.TryGetValue(familyKey, out var main))
            return;
        if (main != playerHandSp)
        {
            if (!IsMech)
                BreakOffAttack(); // the old hand would never play its end
            Swap(ref playerHandSp, main);
            Swap(ref playerHand_A_Sp, handAGameObjectDict.GetValueOrDefault(familyKey));
            Swap(ref playerHand_B_Sp, handBGameObjectDict.GetValueOrDefault(familyKey));
            DressHands();
            StandStillOrGoOn();
        }
        HoldWornWeapon(familyKey);
        Movement.RefreshPose();
    }

    public void playHandAnim(string animKey, float startProgress)
    {
        if (!IsMech)
            handAnim?.Play(animKey, startProgress);
    }

    /// <summary>Of the hand that carries the weapon.</summary>
    public void setHandAnimSpeed(float speed) => handAnim?.Speed = speed;

    /// <summary>Who is frozen or dizzy stands still in the middle of his motion, unless it is his death.</summary>
    public void updateAnimForStatus()
    {
        bool standsStill = IsFrozenOrStunned && !isDead;
        Figure.Paused = wing.Paused = standsStill;
        foreach (var hand in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand])
            hand?.Paused = standsStill;
        if (standsStill)
            Movement.Halt();
        else if (!Movement.isMoveing)
            Movement.playIdleAnim(fromAnyPose: false);
    }

    /// <inheritdoc cref="updateAnimForStatus"/>
    public void StandStillOrGoOn() => updateAnimForStatus();

    /// <summary>The mech has arms of its own.</summary>
    public void ShowHands(HandsShown shown)
    {
        if (IsWeaponAway)
            shown = HandsShown.None;
        playerHandSp?.Layer =
            shown == HandsShown.Main && !IsMech ? GameWorld.StandingLayer : GameWorld.UnseenLayer;
        playerHand_A_Sp?.Layer = playerHand_B_Sp!.Layer =
            shown == HandsShown.Gun ? GameWorld.StandingLayer : GameWorld.UnseenLayer;
    }

    private void MakeHands(string familyKey)
    {
        MakeHand(handGameObjectDict, familyKey, HandTemplates.Main(familyKey));
        if (!HandTemplates.IsGun(familyKey))
            return;
        MakeHand(handAGameObjectDict, familyKey, HandTemplates.GripHand(familyKey));
        MakeHand(handBGameObjectDict, familyKey, HandTemplates.BarrelHand(familyKey));
    }

    private void MakeHand(Dictionary<string, Figure> made, string familyKey, string template)
    {
        if (World.Templates.Make(template, Object)?.Get<Figure>() is not { } hand)
            return;
        hand.Object.Active = false;
        hand.Kind = familyKey;
        hand.Body = Figure;
        made[familyKey] = hand;
    }

    private static void Swap(ref Figure? held, Figure? next)
    {
        held?.Object.Active = false;
        held = next;
        held?.Object.Active = true;
    }
}
