/*
 * Draws the picture above a question's words in one of two modes. With an item, Show lights the
 * item's home, frame and count and tints the glow by rarity. Without one, it shows the badge and
 * switches on the scene object that belongs to the badge's path.
 */
namespace EmberWilds;

/// <summary>Shows what a question is about, above its words: the item itself, or a badge.</summary>
public sealed class QuestionSubject : Component
{
    public const string Journey = "Res_Texture/ui/about_journey",
        Sweep = "Res_Texture/ui/about_sweep",
        Shelter = "Res_Texture/ui/about_shelter",
        Rest = "Res_Texture/ui/about_rest",
        Savings = "Res_Texture/ui/about_savings",
        Music = "Res_Texture/ui/about_music",
        Talent = "Res_Texture/ui/about_talent",
        Account = "Res_Texture/ui/about_account",
        Time = "Res_Texture/ui/about_time",
        Trade = "Res_Texture/ui/about_trade",
        Advert = "Res_Texture/ui/about_film",
        Death = "Res_Texture/ui/about_death",
        Notice = "Res_Texture/ui/about_notice";

    /// <summary>
    /// The order must match places in the scene, since Show pairs them by index: places[0] goes
    /// with Journey and places[12] with Notice. A new topic needs an entry here, an object there
    /// and a higher Count.
    /// </summary>
    private static readonly string[] Topics =
    [
        Journey,
        Sweep,
        Shelter,
        Rest,
        Savings,
        Music,
        Talent,
        Account,
        Time,
        Trade,
        Advert,
        Death,
        Notice,
    ];

    [Count(13)]
    public SceneObject[] places;

    public ItemPlace home;

    public Image badge,
        frame,
        icon,
        glow;
    public Label count;

    /// <summary>
    /// An item takes precedence: when thing is given, picture is ignored and all the topic objects
    /// go dark.
    /// </summary>
    public void Show(string picture, CollectObj? thing = null)
    {
        foreach (var (i, place) in places.Index())
            place.Active = thing == null && Topics[i] == picture;
        home.Object.Active = thing != null;
        badge.Object.Active = thing == null;
        frame.Object.Active = thing != null;
        glow.Tint =
            thing == null ? Colour.FromBytes(247, 127, 43) : Util.getColor32ByRarity(thing.Record.rarity);
        if (thing == null)
            badge.Art = picture;
        else
        {
            home.Show(thing, count: 0);
            ItemSlot.Show(frame, icon, count, thing);
            // Set after ItemSlot.Show so that this rule has the last word: a single item shows no
            // number, two or more do.
            count.Object.Active = thing.count > 1;
        }
    }
}
