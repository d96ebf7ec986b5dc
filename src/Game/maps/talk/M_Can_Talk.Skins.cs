/*
 * Shows a facility in the skin that its owner wears. updateSkin fetches the skin number into
 * skin_no, and showSkin switches the drawings and, for groups with a template prefix, has Dress
 * build the drawing under its parent. Look turns skin_no into the index shared by drawings and
 * signs, so changing skin_no also changes which sign objects the other methods reach.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>Only the letter box has a drawing for the finest skin.</summary>
    private const int FinestSkin = 7,
        LastTemplateSkin = 4,
        LastSkin = 5;

    /// <summary>0 is the plain skin.</summary>
    public int skin_no;
    public SceneObject? skin_0,
        skin_1,
        skin_2,
        skin_3,
        skin_4,
        skin_5;
    /// <summary>
    /// Lit for skin 7 alone, which otherwise may share its drawing with skin 4.
    /// </summary>
    public SceneObject? skin_top_shine;
    public SceneObject? skine_effect;

    public ref SceneObject? NewShine => ref skine_effect;

    /// <summary>Where the player is moved, so that a larger skin doesn't enclose him.</summary>
    public SceneObject? strat_pos;

    /// <summary>
    /// The index of the drawing and of the signs. Skin 7 becomes 5 for the letter box and 4 for
    /// other facilities; other numbers pass unchanged.
    /// </summary>
    private int Look =>
        skin_no != FinestSkin ? skin_no
        : Facility == mail ? LastSkin
        : LastTemplateSkin;

    /// <summary>A <see cref="SkinGroup"/>, and how the names of its templates begin.</summary>
    private (int Group, string? Prefix)? Skins =>
        Facility switch
        {
            science => (SkinGroup.Science, "Science_"),
            motor => (SkinGroup.Motorcycle, null),
            npc_maker => (SkinGroup.Craftsman, "maker_"),
            shop => (SkinGroup.Shop, "shop_"),
            baseCiryInfo => (SkinGroup.Shelter, null),
            rank => (SkinGroup.Ranking, null),
            stone_level_up => (SkinGroup.StoneBench, "stoneLevelUp_"),
            sleep => (SkinGroup.Bed, "sleep_"),
            piggy_bag => (SkinGroup.PiggyBank, null),
            mail => (SkinGroup.LetterBox, null),
            rock_level_up => (SkinGroup.GemBench, "rockLevelUp_"),
            _ => null,
        };

    /// <summary>
    /// An index outside 1 to 5 gives the plain skin's object, while an index inside that range
    /// gives null if the scene hasn't set the field.
    /// </summary>
    public SceneObject? getCurSkinParentObj(int look) =>
        look is >= 1 and <= LastSkin ? Pick(look, skin_0, skin_1, skin_2, skin_3, skin_4, skin_5) : skin_0;

    public void updateSkin()
    {
        if (talkType != m_can_talk_type.system_use || Skins is not (var group, _))
            return;
        // The signs belong to the old skin, so they are read and put out before skin_no changes.
        // From skin 1 to 3, talk_icon_1 goes out and talk_icon_3 is lit. In another order the old
        // sign would stay lit, since Look would no longer lead to it.
        bool talks = TalkIconOf(Look) is { Active: true },
            works = WorkingIconOf(Look) is { Active: true };
        ShowSigns(talks: false, worksOrCalls: false);
        // On a visit the host's skins count; a group without an entry gives 0, the plain skin.
        skin_no = Registry.IsVisiting
            ? Registry.HostsSkins.GetValueOrDefault(group)
            : Registry.Account.Skins.WornSkin(group);
        showSkin();
        ShowSigns(talks, works);
    }

    public void showSkin()
    {
        for (int look = 0; look <= LastSkin; look++)
            getCurSkinParentObj(look)?.Active = look == Look;
        skin_top_shine?.Active = skin_no == FinestSkin;
        if (strat_pos != null && Registry.Hero is { Exists: true })
            Registry.Hero.Position = strat_pos.Position;
        // Groups without a prefix are done here: their drawings need no template.
        if (Skins is not (_, { } prefix))
            return;
        // Goes through the unworn looks too, so that their old copies are removed. When a bed goes
        // from skin 2 to 7, sleep_2(Clone) is destroyed and sleep_4(Clone) is made.
        for (int look = 0; look <= LastTemplateSkin; look++)
            Dress(prefix, look);
    }

    [TemplateName]
    private static string SkinTemplate(
        [CheckedWith("Science_,maker_,shop_,stoneLevelUp_,sleep_,rockLevelUp_")] string prefix,
        [CheckedWith("0..4")] int look
    ) => $"LoadPrefab/baseCitySkin/{prefix}{look}";

    private static SceneObject? Pick(int look, params ReadOnlySpan<SceneObject?> sets) =>
        look >= 0 && look < sets.Length ? sets[look] : null;

    private void ShowSigns(bool talks, bool worksOrCalls)
    {
        showTalkIcon(talks);
        ShowWorkOrCallSign(worksOrCalls);
    }

    private void Dress(string prefix, int look)
    {
        if (getCurSkinParentObj(look) is not { } parent)
            return;
        string name = $"{prefix}{look}(Clone)",
            path = SkinTemplate(prefix, look);
        // Also removes the copy of the worn look, so that repeated calls don't pile up copies.
        parent.Child(name)?.DestroyNow();
        if (look != Look || !World.Templates.Exists(path))
            return;
        // The copy gets exactly the name that the search above uses; under another name it would
        // never be found and removed.
        var made = World.Templates.Make(path, parent)!;
        (made.Name, made.LocalPosition, made.Active) = (name, default, true);
    }
}
