/*
 * Fills one row of a reward table from a GDESellRootData record. The owner calls init, which keeps
 * the record and draws it; updateInfo draws the same record again. Each of the three reward slots
 * is hidden, shown as an item, or shown as a title, depending on its key, and a click on it either
 * previews the item or names the title. All slots share the one label for a title.
 */
namespace EmberWilds;

/// <summary>
/// The row that tells what a range of places earns in a ranking: up to three rewards, one of which may be a title.
/// </summary>
public class UI_Day7_Rank_Reward_Item : Component
{
    /// <summary>
    /// Slots must match the number of pairs in Rewards and the length of the arrays below, which
    /// are indexed together.
    /// </summary>
    private const int Slots = 3,
        PlacesOfTheirOwn = 3;

    [Count(Slots)]
    public Image[] item_rairty_arr,
        item_icon_arr;

    [Count(Slots)]
    public Label[] item_count_arr;
    public Label rank_title,
        cheng_hao_txt;
    public GDESellRootData baseRoot = null!;

    /// <summary>
    /// Read from baseRoot on each access, so it needs init to have run.
    /// </summary>
    private (string Key, string Text)[] Rewards =>
        [
            (baseRoot.item_key, baseRoot.item_str),
            (baseRoot.item_key_2, baseRoot.item_str_2),
            (baseRoot.item_key_3, baseRoot.item_str_3),
        ];

    public void init(GDESellRootData baseRoot)
    {
        this.baseRoot = baseRoot;
        updateInfo();
    }

    public void updateInfo()
    {
        rank_title.Text = Places(baseRoot.rank_1, baseRoot.rank_2);
        // Cleared first because only a slot with a title writes this label; a row used again would
        // otherwise keep the former title.
        cheng_hao_txt.Text = "";
        for (int i = 0; i < Slots; i++)
        {
            var (key, text) = Rewards[i];
            // An empty key or Noted.None marks an unused slot, whose frame is hidden and whose
            // other parts are left undrawn.
            item_rairty_arr[i].Object.Active = key is not ("" or Noted.None);
            // A title has no count, so its text isn't parsed and 0 is passed on.
            if (item_rairty_arr[i].Object.Active)
                Show(i, key, count: ContestTitle.Of(key) == null ? CountIn(text) : 0);
        }
    }

    /// <summary>
    /// The first three places stand alone and ignore the last place: (1, 1) gives "第1名", while (4,
    /// 10) gives "第4名 ~ 第10名".
    /// </summary>
    public static string Places(int first, int last) =>
        first <= PlacesOfTheirOwn ? $"第{first}名" : $"第{first}名 ~ 第{last}名";

    private void Show(int slot, string key, int count)
    {
        // The handler captures this slot's key and count, so drawing the row again must set it
        // anew.
        item_rairty_arr[slot].OnClick(_ => item_rairty_click(key, count));
        if (ContestTitle.Of(key) is { } title)
        {
            item_rairty_arr[slot].Art = ItemPictures.BagFrame(title.Rarity);
            // Medal takes 1 to 3, so a record with a title must begin at one of the first three
            // places.
            item_icon_arr[slot].Art = RankMedal.Medal(baseRoot.rank_1);
            item_icon_arr[slot].Object.Active = true;
            item_count_arr[slot].Text = "";
            ItemSlot.Write(cheng_hao_txt, title.ShortName, title.Rarity);
        }
        else
            ItemSlot.Show(
                item_rairty_arr[slot],
                item_icon_arr[slot],
                item_count_arr[slot],
                new CollectObj(key, count)
            );
    }

    private static int CountIn(string terms) => EventRewards.Count(terms);

    public void item_rairty_click(string itemKey, int itemCount)
    {
        if (ContestTitle.Of(itemKey) is not { } title)
        {
            ItemSlot.Preview(new CollectObj(itemKey, itemCount), PreviewKind.RewardOnTop);
            return;
        }
        // Below this level the message adds that titles aren't open yet; the title is named either
        // way.
        int opens = Consts.TitlesOpenAt;
        string note = Registry.Player.curLevel < opens ? $"（称号功能{opens}级开启）" : "";
        Announce.Toast($"绝版称号: {title.Name}{note}", seconds: 3);
    }
}
