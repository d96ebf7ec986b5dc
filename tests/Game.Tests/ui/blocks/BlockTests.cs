/*
 * Runs the parts that windows are built from, such as the gallery, the door of a window, a row
 * list, an offer and a countdown, inside a rehearsed session. xUnit makes a new instance of the
 * class for each test case, so no case inherits the session of another, and Dispose ends it
 * afterwards. A test acts through taps or by calling a part directly, lets game time pass with Run
 * where the effect needs it, and then reads the outcome from Registry, Purse or the part itself.
 * Registry and Purse are static, so tests depend on the session field even where they don't name
 * it.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class BlockTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    public void Dispose() => _session.Dispose();

    private static CollectObj New(string key, int count = 1) => new(key, count);

    private BlockGallery OpenGallery() => _session.World.Interface.Open("blocks").FindBelow<BlockGallery>()!;

    [Fact]
    public void The_gallery_shows_every_block_without_flaws()
    {
        var gallery = OpenGallery();
        _session.Tap(gallery.tabs[1]);
        Assert.Equal([false, true], gallery.pages.Select(page => page.Active));
        // Labels that are inactive in the hierarchy are left out, so the comparison sees just the
        // amounts on the page that the tap has opened.
        string[] shown = [.. gallery.reward_counts.Where(c => c.Object.ActiveInHierarchy).Select(c => c.Text)];
        Assert.Equal(["x50", "x3"], shown);
        _session.Tap(gallery.reward_frames[1]);
        Assert.Equal(ItemKey.CoreTicket, Registry.PreviewedItem?.Key);
        Assert.Empty(TextInspection.Of(gallery.Object).Concat(PictureInspection.Of(gallery.Object)));
    }

    [Fact]
    public void A_button_for_a_higher_level_says_at_which_level_it_opens()
    {
        var gallery = OpenGallery();
        _session.Tap(gallery.entry);
        _session.Run(1);
        // The level comes from the constant, so moving the threshold doesn't break this test, but
        // changing the wording does.
        Assert.Equal($"{Consts.CoresOpenAt}级开启", Registry.Hud.ToastText.Text);
        Assert.False(_session.IsShown("Core_gacha_main"));
    }

    [Theory]
    [InlineData(1f, true)]
    [InlineData(0.04f, false)] // the window is closed before the pause begins
    public void The_game_goes_on_when_a_window_that_pauses_it_has_closed(float openSeconds, bool hasPaused)
    {
        var window = _session.World.Interface.Layouts.Find("blocks")!;
        WindowDoor door = default;
        // The lambda captures the variable, not its value, so it reaches the finished door when it
        // is called later. That is why the door is declared with a default first.
        door = new(window, key => door.Close(key), Door.OpensWhileNoneIsOpen | Door.PausesGame);
        _session.Run(1);
        Assert.True(door.Open());
        _session.Run(openSeconds);
        // With 0.04 seconds the HUD has already stepped aside while the clock still runs, so the
        // pause comes later than the step aside.
        Assert.Equal((true, hasPaused), (Registry.Hud.IsAsideForWindow, _session.World.Clock.Scale == 0));

        OpenWindows.CloseTop();
        // A door that is still closing refuses to open again. The second of game time after this
        // lets the closing end and the clock return to 1.
        Assert.False(door.Open());
        _session.Run(1);
        Assert.Equal(
            (false, false, 1f),
            (window.Active, Registry.Hud.IsAsideForWindow, _session.World.Clock.Scale)
        );
        Assert.Empty(OpenWindows.curOpenWinList);
    }

    [Fact]
    public void A_list_reuses_its_rows_and_forgets_their_marks()
    {
        var kits = Registry.Hud.KitWindows;
        var list = new RowList<UI_KitItem>(kits.kitItemPb, kits.kitGrid, shown: [])
        {
            Empty = kits.kitNullTxt,
        };
        Fill("kit1_0_1", "kit2_0_2", "kit3_0_3");
        UI_KitItem[] made = [.. list.Rows];
        // The mark is set on a row that the third Fill uses again, where it must be gone.
        made[2].showChooseBg();
        Fill();
        Assert.True(kits.kitNullTxt.Active);

        Fill("kit3_0_4", "kit2_0_5", "kit1_0_6");
        // Nothing is left after removing the first three rows, so the later Fill made no new one.
        // The last number of a key is the rarity, hence 4, 5, 6 in the order of the keys.
        Assert.Empty(list.Rows.Except(made));
        Assert.Equal([4, 5, 6], kits.kitGrid.Object.Children.Select(row => row.Get<UI_KitItem>().lastRarity));
        Assert.False(kits.kitNullTxt.Active || made[2].choose_img.Object.Active);

        void Fill(params string[] keys) => list.Fill(keys, (row, key) => row.init(New(key)));
    }

    /// <summary>
    /// Null stock doesn't stop a purchase but 0 does, a price of 0 is valid, and the highest int
    /// stands for a price beyond the player's coins.
    /// </summary>
    [Theory]
    [InlineData(100, 1, true)]
    [InlineData(0, null, true)]
    [InlineData(100, 0, false)]
    [InlineData(int.MaxValue, 1, false)]
    public void A_purchase_happens_whole_or_not_at_all(int price, int? stock, bool isBought)
    {
        // Amounts are read before the purchase, so the test doesn't depend on what the account
        // starts with. A refusal must leave both amounts alone and must not run the callback that
        // counts sales.
        int coins = Purse.Held(Currency.Coins),
            tickets = Purse.Held(ItemKey.CoreTicket),
            sales = 0;
        var offer = new Offer(New(ItemKey.CoreTicket, 5), new(price, Currency.Coins)) { Stock = stock };
        Assert.Equal(isBought, offer.Buy(purpose: "商店", () => sales++));
        Assert.Equal(
            isBought ? (coins - price, tickets + 5, 1) : (coins, tickets, 0),
            (Purse.Held(Currency.Coins), Purse.Held(ItemKey.CoreTicket), sales)
        );
    }

    [Fact]
    public void A_claim_that_is_made_twice_pays_once()
    {
        bool isClaimed = false;
        int gold = Purse.Held(Currency.Gold);
        for (int tap = 0; tap < 2; tap++)
            Claim.MarkAndGrant(
                Claim.StateOf(progress: 1, goal: 1, isClaimed),
                () => isClaimed = true,
                RewardSlots.Read($"{ItemKey.Gold}*7"),
                sourceInServerLog: "任务"
            );
        Assert.Equal(gold + 7, Purse.Held(Currency.Gold));
    }

    [Fact]
    public void If_one_material_is_missing_or_locked_none_is_taken()
    {
        var bag = _session.Player.Bag;
        var kit = Ways.GiveKit("kit1_0_3");
        bag.addItem(New(ItemKey.KitFood, 7));
        // Either stack of 5 is covered by the 7 held, but together they need 10, so demands for
        // the same key have to be added up before anything is taken.
        Assert.False(Feed.Take([kit, New(ItemKey.KitFood, 5), New(ItemKey.KitFood, 5)]));
        kit.IsLocked = true;
        // The locked kit stands last, so food taken while walking the list would show as 2 instead
        // of 7.
        Assert.False(Feed.Take([New(ItemKey.KitFood, 5), kit]));
        Assert.Equal((7, true), (Purse.Held(ItemKey.KitFood), bag.Items.Contains(kit)));
    }

    [Fact]
    public void A_request_that_waits_for_the_server_is_not_sent_twice()
    {
        var job = new ServerJob();
        int starts = 0;
        // The callback never reports an end, so the job stays under way and the second Start is
        // ignored, also after four seconds.
        job.Start(_ => starts++);
        job.Start(_ => starts++);
        _session.Run(4);
        Assert.Equal(1, starts);
    }

    /// <summary>
    /// 3661 seconds are 1 hour, 1 minute and 1 second. A fraction such as 0.2 is rounded up to a
    /// full second, and a negative rest empties the label.
    /// </summary>
    [Theory]
    [InlineData(3661, "1:01:01后免费")]
    [InlineData(0.2, "0:00:01后免费")]
    [InlineData(-5, "")]
    public void A_countdown_never_shows_zero_or_less(double seconds, string text)
    {
        var label = OpenGallery().time;
        // Tuple items are evaluated from left to right, so Show has written the label before its
        // text is read.
        Assert.Equal((seconds > 0, text), (new Countdown(label, "{0}后免费").Show(seconds), label.Text));
    }

    /// <summary>
    /// Hat 7402 has its own picture for skin 1 but uses the plain one for skin 0, while 7401
    /// ignores the skin.
    /// </summary>
    [Theory]
    [InlineData(7402, 0, "Res_Texture/ui/#player_clothes/item_7402")]
    [InlineData(7402, 1, "Res_Texture/ui/#player_clothes/for_skin/item_7402_1")]
    [InlineData(7401, 1, "Res_Texture/ui/#player_clothes/item_7401")]
    public void Some_hats_have_another_picture_for_each_skin(int imgId, int skin, string picture) =>
        Assert.Equal(picture, Doll.Worn(imgId, skin));
}
