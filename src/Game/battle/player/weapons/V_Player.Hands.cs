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
    /// <summary>The parts of a hand's figure that belong to the skin, not to the weapon.</summary>
    private static readonly string[] SkinParts = ["arm_1", "arm_2", "hold_1", "hold_2"];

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

    /// <inheritdoc cref="playerHand_B_Sp"/>
    public Figure? handAnim_B => playerHand_B_Sp;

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

    /// <summary>The mech has arms of its own.</summary>
    public void ShowHands(HandsShown shown)
    {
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

    /// <summary>Gives the hands the sleeves of the skin. Without any weapon the body draws its own arms.</summary>
    private void DressHands()
    {
        bool isUnarmed = handAnim == null;
        Figure.PartsOf = isUnarmed ? "body arms" : "body";
        Figure.Show("blade", isUnarmed ? false : null); // which those arms would hold
        if (IsMech)
            return;
        foreach (var hand in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand])
        foreach (string part in SkinParts)
        {
            string? sleeve = Figure.OwnArt(part);
            hand?.SetArt(part, sleeve == hand.OwnArt(part) ? null : sleeve);
        }
    }

    /// <summary>A hand knows how to move with a family of weapons; this puts the very one into it that he wears.</summary>
    private void HoldWornWeapon(string familyKey)
    {
        var worn = Array.Find(
            Registry.Player.Weapons.Slots,
            weapon => weapon?.Item.Record.pb_key == familyKey
        );
        string? art = worn == null ? null : ItemPictures.InHand(worn.Item.Record.imgId);
        foreach (var hand in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand])
            hand?.SetArt(HandTemplates.PartFor(familyKey), art);
    }

    /// <summary>Whatever flashes or tints the body does so to all of him.</summary>
    private void ColourHandsAsBody()
    {
        foreach (var limb in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand, wing])
        {
            limb?.Tint = Figure.Tint;
            limb?.Flash = Figure.Flash;
        }
    }
}
