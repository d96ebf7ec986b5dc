/*
 * Puts fixed sample texts and pictures into the common parts, so that their look can be judged
 * without real data. Awake does it all in one go: Write sets the labels, Draw sets the icons by
 * picture number, and a loop fills the row of reward frames. Nothing is updated afterwards.
 */
namespace EmberWilds;

/// <summary>Fills the gallery of common parts with samples.</summary>
public class Gallery : Component
{
    public Label quest_name,
        quest_pro,
        name_txt,
        title_txt,
        step_txt,
        lv_txt,
        like_num_txt,
        l2,
        result_name,
        r2_name;
    public Label shop_name,
        shop_price,
        shop_time,
        shop_count,
        s2_name,
        s2_price,
        s2_time,
        s2_off;
    public Image rank_bg,
        quest_icon,
        result_icon,
        r2_icon,
        shop_icon,
        s2_icon;

    /// <summary>
    /// Frames, icons and the counts below belong together by index.
    /// </summary>
    public Image[] ra,
        ia;
    public Label[] ca;

    public SceneObject s2_off_bg;

    protected override void Awake()
    {
        // Colour marks in square brackets are part of the samples, to show the labels with
        // coloured text.
        Write(
            (quest_name, "“西墙少六块板。”"),
            (quest_pro, "[8DF06A]进度: 6/6[-]"),
            (name_txt, "末班乘客的避难所"),
            (title_txt, "[FFD93A]废土冠军[-]"),
            (step_txt, "段位: [FF3D4F]末站站长·师傅[-]"),
            (lv_txt, "避难所等级: [FFB35C]31[-]"),
            (like_num_txt, "1204"),
            (l2, "46"),
            (result_name, "冰球核心"),
            (r2_name, "火之核心"),
            (shop_name, "[4F86FF]急救包[-]"),
            (shop_price, "价格:2400硬币"),
            (shop_time, "02:40:11"),
            (shop_count, "x5"),
            (s2_name, "[FFD93A]核心抽奖券[-]"),
            (s2_price, "价格:900金币"),
            (s2_time, "05:12:40"),
            (s2_off, "7.5折")
        );
        s2_off_bg.Active = true;
        rank_bg.Art = "Res_Texture/rank/rank_1";
        // The icons of the row are set one by one, so ia needs at least four entries, however many
        // frames there are.
        Draw(
            (quest_icon, 5006),
            (result_icon, 26013),
            (r2_icon, 26014),
            (shop_icon, 1003),
            (s2_icon, 26001),
            (ia[0], 24106),
            (ia[1], 9042),
            (ia[2], 5012),
            (ia[3], 6002)
        );
        // Runs over the frames, so there must be at least as many count labels.
        for (int i = 0; i < ra.Length; i++)
        {
            // Each frame is one rarity below the one before, beginning with orange.
            ra[i].Art = ItemPictures.BagFrame(Rarity.Orange - i);
            // Gives 3, 6, 9 and so on, which soon shows counts of two digits.
            ca[i].Text = $"{(i + 1) * 3}";
        }
    }

    /// <summary>
    /// Pairs keep each text beside its label. They are written in order, so a label that isn't
    /// assigned stops the filling there.
    /// </summary>
    private static void Write(params (Label Label, string Text)[] all) =>
        Array.ForEach(all, pair => pair.Label.Text = pair.Text);

    /// <summary>
    /// Takes the number of a picture, not the key of an item, so no item has to be made for a
    /// sample.
    /// </summary>
    private static void Draw(params (Image Image, int Picture)[] all) =>
        Array.ForEach(all, pair => pair.Image.Art = ItemPictures.Icon(pair.Picture));
}
