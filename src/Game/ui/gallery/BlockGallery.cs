/*
 * Fills a window with samples of the shared building blocks, so that their states can be seen side
 * by side. OnEnable runs through the sections for stage, items, tabs, offers and claims, and
 * Update then keeps the countdown to midnight going. The samples are made up here, except that the
 * doll, the purse and the amounts held come from the player's own data. Fields that are arrays run
 * in parallel: the same index in each belongs to one sample.
 */
namespace EmberWilds;

/// <summary>Shows building blocks of the windows in several states.</summary>
public class BlockGallery : Component
{
    public SceneObject blocks_close_btn,
        entry,
        entry_dot,
        merged_mark;
    public SceneObject[] tabs,
        chosen,
        dots,
        pages,
        claim_get,
        claim_go,
        claim_stamp,
        claim_lock,
        offer_buy,
        offer_sold,
        star_plus;
    public Image body,
        currency,
        merged_frame,
        merged_icon;
    public Image[] clothes,
        frames,
        icons,
        material_frames,
        material_icons,
        reward_frames,
        reward_icons,
        offer_frame,
        offer_icon,
        offer_currency,
        star_frames,
        star_icons;
    public Label time,
        price,
        old_price,
        purse,
        merged_name;
    public Label[] counts,
        names,
        material_amounts,
        reward_counts,
        offer_name,
        offer_count,
        offer_price,
        offer_discount,
        offer_note;
    public UI_Loop_Anim[] shines;
    public Puppet pet;

    /// <summary>
    /// Null until OnEnable has run through with a player, so Update does nothing before that.
    /// </summary>
    private Countdown? _untilMidnight;

    protected override void OnEnable()
    {
        // The doll shows the player's gear, so without a player nothing is filled.
        if (Registry.Player == null)
            return;
        blocks_close_btn.OnClick(_ => Object.Parent!.Active = false);
        ShowStage();
        ShowItems();
        ShowTabs();
        ShowOffers();
        ShowClaimsAndKeys();
    }

    /// <summary>
    /// The end is worked out anew each time from the server's date, so after midnight the label
    /// counts towards the next one.
    /// </summary>
    protected override void Update() => _untilMidnight?.Show(Registry.ServerNow.Date.AddDays(1));

    private static CollectObj Item([ItemKey] string key, int count = 1) => new(key, count);

    private void ShowStage()
    {
        new Doll(body, clothes).ShowPlayer();
        pet.Kind = Doll.PetFigure(Item(PetKey.First).Record);
        // A tap plays the attack, to try out the figure's movement.
        pet.OnClick(_ => pet.Act("attack"));
    }

    private void ShowItems()
    {
        // These four go into the first slots, and the last slot is blanked below. The frames and
        // icons therefore need a fifth entry, or the blank would replace the fourth sample.
        CollectObj[] items = [Item(ItemKey.Gold, 50), Item("kit2_0_5"), Item("kit3_0_7"), Item("core1_0_8")];
        foreach (var (i, item) in items.Index())
        {
            ItemSlot.Show(frames[i], icons[i], counts[i], item);
            ItemSlot.Name(names[i], item);
            ItemSlot.PreviewOnTap(frames[i], item);
            ItemSlot.Shine(shines[i], item);
        }
        // Has to follow the loop, which has already set this shine by the item itself.
        ItemSlot.Ring(shines[1], Rarity.Blue);
        ItemSlot.Blank(frames[^1], icons[^1]);
        // One item for a need of three, so that filled and empty slots are seen together.
        new StarCost(star_frames, star_icons, star_plus).Show(need: 3, Rarity.Red, [Item("core2_0_7")]);
        new MergeResult(merged_frame, merged_icon, merged_mark, merged_name).ShowUnknown(
            Rarity.Orange,
            "橙色品质核心"
        );
    }

    private void ShowTabs()
    {
        var bar = new TabBar(tabs, chosen) { Pages = pages };
        // Taps and the first choice below go through the same Show, so both switch the tabs in the
        // same way.
        bar.Bind(bar.Show);
        bar.Show(1);
        dots[1].Active = true;
        // Amounts from 1 to 999 show how the cells cope with short and long numbers, held or
        // lacking.
        Materials recipe = new([
            new(ItemKey.Coins, 30),
            new(ItemKey.CoreTicket, 999),
            new(ItemKey.Toolbox, 1),
        ]);
        new MaterialCells(material_frames, material_icons, material_amounts).Show(recipe);
        // The entry without a reward stands in the middle to show how a gap between two rewards
        // looks.
        new RewardSlots(reward_frames, reward_icons, reward_counts).Show(
            $"{ItemKey.Gold}*50",
            Noted.NoReward,
            $"{ItemKey.CoreTicket}*3"
        );
    }

    private void ShowOffers()
    {
        // One offer with a discount and a stock of 3, one that is sold only from level 99, and one
        // whose stock is used up.
        Offer[] offers =
        [
            new(Item(ItemKey.CoreTicket, 5), new(400, Currency.Gold)) { Share = 0.75f, Stock = 3 },
            new(Item("kit1_0_6"), new(900000, Currency.Coins)) { SoldFromLevel = 99 },
            new(Item(ItemKey.PetTicket), new(20, Currency.GuildPoints)) { Stock = 0 },
        ];
        // Each offer takes the widgets at its own index, so a further sample needs a further entry
        // in each of the offer arrays.
        foreach (var (i, offer) in offers.Index())
        {
            var row = new OfferRow(offer_frame[i], offer_icon[i], offer_name[i], offer_price[i], offer_buy[i])
            {
                Count = offer_count[i],
                CurrencyIcon = offer_currency[i],
                Discount = offer_discount[i],
                Note = offer_note[i],
                SoldStamp = offer_sold[i],
            };
            row.Show(offer);
        }
    }

    private void ShowClaimsAndKeys()
    {
        // One set of widgets for each state, in the order of the enum's values. A new ClaimState
        // needs another entry in all four claim arrays, or the index runs past their end.
        foreach (var (i, state) in Enum.GetValues<ClaimState>().Index())
            new ClaimKeys(claim_get[i], claim_stamp[i]) { Go = claim_go[i], Lock = claim_lock[i] }.Show(state);
        entry.OnClick(_ =>
        {
            // Checked at the tap, not when the gallery is filled, so the answer fits the player's
            // progress at that moment.
            if (EntryKey.Admits(Consts.CoresOpenAt))
                Registry.Hud.CoreWindows.readyOpenCoreGacha();
        });
        entry_dot.Active = true;
        // The old amount of 1000 stands beside the price of 680 to show a reduced price.
        new Price(680, Currency.Coins).Show(price, currency, old_price, oldAmount: 1000);
        Purse.Show(purse, Currency.Gold);
        // A fresh countdown remembers no shown time, so the next Update is sure to write the
        // label.
        _untilMidnight = new(time);
    }
}
