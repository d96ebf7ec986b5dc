namespace EmberWilds;

public enum HandsShown
{
    None,
    Main,
    Gun,
}

public partial class V_Player
{
    public Figure? playerHandSp;

    /// <summary>The two hands that aim a gun.</summary>
    public Figure? playerHand_A_Sp,
        playerHand_B_Sp;

    /// <summary>The hands that were made so far, by the key of the weapon's family.</summary>
    public Dictionary<string, Figure> handGameObjectDict = [],
        handAGameObjectDict = [],
        handBGameObjectDict = [];

    public Figure? handAnim => playerHandSp;

    public Figure? handAnim_A => playerHand_A_Sp;

    public Figure? GripHand => handAnim_A;

    public Figure? handAnim_B => playerHand_B_Sp;

    /// <summary>The hand with the muzzle; null while the player holds no gun.</summary>
    public Figure? BarrelHand => handAnim_B;

    /// <summary>Whether the player's hands are empty though he carries a weapon.</summary>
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

    public static bool IsFrozenOrStunned => Registry.IsFrozen || Registry.IsStunned;

    /// <param name="takesInHand">If false, the weapon's hands are only made, so that they are there later.</param>
    public void updateHandAnimByWeapon(string familyKey, bool takesInHand)
    {
        if (!handGameObjectDict.ContainsKey(familyKey))
            MakeHands(familyKey);
        if (!takesInHand || !handGameObjectDict.TryGetValue(familyKey, out var main))
            return;
        if (main != playerHandSp)
        {
            if (!IsMech)
                BreakOffAttack(); // the hand's animation would end the attack, but the hand is replaced here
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

    public void setHandAnimSpeed(float speed) => handAnim?.Speed = speed;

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

    public void StandStillOrGoOn() => updateAnimForStatus();

    /// <summary>Shows the hands that hold the weapon.</summary>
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
