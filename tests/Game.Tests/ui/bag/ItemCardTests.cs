/*
 * Checks what the card and preview windows tell about an item, which buttons they offer, and how
 * they are laid out. Each test opens its own Session first, because the windows and the player are
 * then reached through the static Registry. Some tests show an item through Registry.Hud and read
 * the widgets back; others ask ItemOffer or ItemLines directly and need no window. Items come from
 * New or from the Ways helpers, and a test sets the state it needs on them before it shows them or
 * works out their offer.
 */
using EmberWilds.Rehearsal;
using Engine;
using static EmberWilds.CardKey;

namespace EmberWilds.Tests;

public sealed class ItemCardTests
{
    /// <summary>
    /// Put into OrangeQuality in the button cases below, where a hat in this state offers Use
    /// alone, without Dismantle or Lock.
    /// </summary>
    private const float NotRolled = -1;

    /// <summary>
    /// Makes a stack of one and puts it in no bag, so a test that needs the player to own the item
    /// adds it itself.
    /// </summary>
    private static CollectObj New(string key) => new(key, 1);

    /// <summary>Returns one item of each family, and a second, red one of families that come in all rarities.</summary>
    private static IEnumerable<CollectObj> OneOfEach()
    {
        // DistinctBy keeps the first record of each name, so the rarity filter has to run before
        // it; otherwise a family whose first record is too rare would drop out altogether.
        var families = GdeRootUtil
            .ItemRoot.Values.Where(record => record.rarity <= Rarity.Pink)
            .DistinctBy(record => record.name);
        foreach (var record in families)
        {
            yield return New(record.Key);
            // Only a white weapon, pet, kit or the like whose key ends in "_1" gets a red twin,
            // made by swapping the last character: "hat_30_1" becomes "hat_30_7". A key that ends
            // in "_11" does not match, as the character before the last must be the underscore.
            if (
                record is
                {
                    rarity: Rarity.White,
                    Key: [.., '_', '1'],
                    type: ItemKind.Weapon
                        or ItemKind.Equipment
                        or ItemKind.Pet
                        or ItemKind.Stone
                        or ItemKind.Core
                        or ItemKind.MechPart
                        or ItemKind.Wing
                }
            )
                yield return New(record.Key[..^1] + Rarity.Red);
        }
    }

    [Fact]
    public void Every_item_has_a_card_and_a_preview_that_can_be_read()
    {
        using var session = new Session(Account.Late);
        // Flaws are gathered over the whole run instead of failing at the first, so one failure
        // names many items.
        List<string> flaws = [];
        // Red gear and a pink pet with all sockets filled have the tallest cards
        session.Player.UsualGear.changeOneEquip(New("hat_80_7"));
        var pet = New("pet1_0_8");
        session.Player.Bag.addItem(pet, isSaveNow: false);
        session.Player.Pets.PutIntoSlot(pet, slot: 0);
        // OneOfEach makes its items while the loop runs, but FindAll takes the items in use before
        // the first round. The gear and the pet therefore have to be in place above this line.
        foreach (var item in OneOfEach().Concat(session.Player.Bag.Items.FindAll(item => item.IsInUse)))
        {
            Registry.Hud.showItemInfo(item);
            Look(item, Registry.Hud.ItemCardWindow);
            // An item in use is previewed as another player's and a loose one as part of a pack,
            // so both kinds of preview get inspected.
            Registry.Hud.showBaseItemInfo(item, item.IsInUse ? PreviewKind.OtherPlayer : PreviewKind.Pack);
            Look(item, Registry.Hud.PreviewWindow);
        }
        // The count covers all flaws; only the message is cut to the first 30.
        Assert.True(flaws.Count == 0, string.Join('\n', flaws.Take(30)));

        // Inspects the texts and pictures that the window holds at this moment, so it must be
        // called right after the window was filled. The item's key goes in front of each flaw,
        // since the windows are reused for the next item.
        void Look(CollectObj item, SceneObject card) =>
            flaws.AddRange(
                TextInspection
                    .Of(card)
                    .Concat(PictureInspection.Of(card))
                    .Select(flaw => $"{item.Key}: {flaw.What}")
            );
    }

    [Fact]
    public void The_buttons_of_a_card_depend_on_the_item_and_the_window_behind_it()
    {
        using var session = new Session(Account.New);
        // Level 70 lies on the border that the hats test: hat_70_3 can be used, while hat_80_6
        // offers Rebuild in place of Use unless IsSurvival is set. With a follower of level 69,
        // hat_70_4 offers nothing.
        var bag = new ItemView(PlayerLevel: 70) { HasCell = true, HasShelter = true };
        // Made from bag, so it keeps level 70 and the shelter; a change to bag also reaches the
        // pet cases.
        var pets = bag with { HasCell = false, PetList = ItemView.PetLoadout };
        var slot = new EqBreakObj(level: 0, exp: 0);
        (string Key, Action<CollectObj>? State, ItemView View, CardKey[] Keys)[] cases =
        [
            (ItemKey.Bandage, null, bag, [Use, QuickKey]),
            (ItemKey.MonsterTin, null, bag, [Use]),
            (ItemKey.Wood, null, bag, []),
            ("hat_70_3", null, bag, [Use, Dismantle]),
            ("hat_80_6", null, bag, [Rebuild, Dismantle, CardKey.Lock]),
            ("hat_80_6", null, bag with { IsSurvival = true }, [Use, Dismantle]),
            ("hat_70_6", hat => hat.OrangeQuality = NotRolled, bag, [Use]),
            ("hat_70_4", null, bag with { FollowerLevel = 69 }, []),
            ("hat_70_6", hat => hat.isInStoreRoom = true, bag with { IsStoreRoom = true }, [Use]),
            ("ak1_70_4", gun => gun.IsWorn = true, bag with { Break = slot }, [BreakGear]),
            ("ak1_70_4", gun => gun.IsWorn = true, bag with { Break = slot, IsSpareWeapon = true }, []),
            ("stone12_0_8", null, bag, [BreakStone, Dismantle]),
            ("stone12_0_8", stone => stone.StoneCountInSockets = 1, bag, [BreakStone]),
            (
                "bodyTool1_0_6",
                tool => tool.BodyToolExperience = 5,
                bag,
                [RaiseBodyTool, FitBodyTool, Dismantle, CardKey.Lock]
            ),
            ("bodyTool1_0_6", null, bag with { IsOwn = false }, []),
            ("kit1_0_6", kit => kit.IsKitFitted = true, bag, [RaiseKit, RemoveKit]),
            ("core3_0_8", core => core.IsCoreFitted = true, bag, [BreakCore, GoToCores]),
            ("core3_0_8", null, bag with { IsCoreWindow = true }, [BreakCore, FitCore]),
            ("wing_1_6", wing => wing.IsLocked = true, bag, [GoToWings, Dismantle, Unlock]),
            ("pet1_0_4", null, pets, [DeployPet, ShowPetInShelter]),
            (
                "pet1_0_4",
                pet => pet.FormOfPet = PetForm.Tavro,
                pets with
                {
                    PetSlot = 1,
                },
                [RaisePet, BreakPet, StarPet, ShowPetInShelter, UndoPetLook]
            ),
            (
                "pet1_0_4",
                pet => pet.FormOfPet = PetForm.Tavro,
                pets with
                {
                    PetSlot = 2,
                },
                [RaisePet, BreakPet, StarPet, ShowPetInShelter]
            ),
            ("pet1_0_4", pet => pet.IsWorn = true, pets with { PetList = ItemView.PetPicker }, []),
        ];
        Assert.All(
            cases,
            each =>
            {
                // A new item for each case keeps the state set by one case out of the next, even
                // where the keys are equal.
                var item = New(each.Key);
                each.State?.Invoke(item);
                // Both sides are sorted, so the order of the buttons is not tested, but a missing,
                // extra or doubled button fails.
                Assert.Equal(each.Keys.Order(), new ItemOffer(item, each.View).Keys.Order());
            }
        );
    }

    [Fact]
    public void The_upgrade_button_says_when_an_item_is_at_its_highest_level()
    {
        using var session = new Session(Account.Late);
        (CollectObj Growing, CollectObj Grown, string Key, string Done)[] cases =
        [
            (
                Ways.GiveKit("kit1_0_2", level: 14),
                Ways.GiveKit("kit1_0_2", level: 15),
                "itemInfoLevelUpKitBtn",
                "已满级"
            ),
            (
                Ways.GiveTool("bodyTool1_0_4", level: 29),
                Ways.GiveTool("bodyTool1_0_4", level: 30),
                "itemInfoLevelUpBodyToolBtn",
                "已满级"
            ),
            (
                Ways.GiveMechGear("jijia1_2_4", MechGear.HighestOfPurple - 1),
                Ways.GiveMechGear("jijia1_2_4", MechGear.HighestOfPurple),
                "itemInfoJiJiaLevelUpBtn",
                "已满级"
            ),
            (Stone(StarSheet.Most - 1), Stone(StarSheet.Most), "itemInfoStoneBreakBtn", "已满星"),
        ];
        // Each case pairs an item one step below its highest level or star with one that has
        // reached it, such as kits of levels 14 and 15 or tools of levels 29 and 30.
        foreach (var (growing, grown, name, done) in cases)
        {
            var key = session.Find(name).Get<Button>();
            // The grown item comes first, so the second check also proves that the same button
            // stops refusing and gets its usual label back.
            Registry.Hud.showItemInfo(grown);
            Assert.Equal((true, done), (key.Refuses, key.Text));
            Registry.Hud.showItemInfo(growing);
            // The usual label follows from the refusing one: items with levels say "升级", and the
            // stone, whose full label is "已满星", says "升星".
            Assert.Equal((false, done == "已满级" ? "升级" : "升星"), (key.Refuses, key.Text));
        }

        static CollectObj Stone(int stars)
        {
            var stone = New("stone12_0_8");
            stone.StarsOfAccessory = stars;
            // Called after the stars are set, so that it works from the new number.
            stone.updateStoneEpic();
            return stone;
        }
    }

    [Fact]
    public void A_card_tells_what_an_item_has_and_compares_it_with_the_worn_one()
    {
        using var session = new Session(Account.Mid);
        var gun = New("ak1_30_7");
        Assert.Equal(
            ["获得3个高级属性", "获得2个传奇属性", "可改造2次，每次提升10级"],
            Texts(ItemLines.AnyGear(gun, Rarity.Red, worn: null))
        );
        Assert.Equal(
            ["拥有2个高级属性", "拥有1个传奇属性", "拥有1个宠物技能"],
            Texts(ItemLines.AnyPet(New("pet1_0_6"), Rarity.Orange))
        );

        // Same key as the other gun, so the differences below come only from the four values
        // assigned next.
        var worn = New("ak1_30_7");
        (gun.Attack, gun.BareAttack, worn.Attack, worn.BareAttack) = (130, 120, 900, 100);
        // Only the guns' bare values are compared, without what was added to them
        var attack = Assert.IsType<StatLine>(ItemLines.Gear(gun, worn).First());
        // The card shows the full 130, but the difference is 120 - 100 = 20 from the bare values,
        // and Basis holds the bare 120.
        Assert.Equal(("[5BC6FB]攻击: 130[-] [44FF45](+20)[-]", "120"), (attack.Text, attack.Basis));
        // Seen from the other side, 100 - 120 gives -20, although the shown 900 is far above 130.
        Assert.Equal("[5BC6FB]攻击: 900[-] [BC3636](-20)[-]", ItemLines.Gear(worn, gun).First().Text);
        // The line for comparing shows the bare 100 instead of 900, and no difference.
        Assert.Equal("[5BC6FB]攻击: 100[-]", ItemLines.GearToCompare(worn).First().Text);

        Assert.Null(Wearer.InPlaceOf(New("wing_1_6")));

        var stone = New("stone12_0_8");
        stone.StarsOfAccessory = 2;
        stone.updateStoneEpic();
        // With two stars, the first two of the five lines end in the mark for active ones.
        Assert.Equal(
            [true, true, false, false, false],
            Texts(ItemLines.StoneStars(stone))
                .Select(text => text.EndsWith("（已激活）", StringComparison.Ordinal))
        );

        // Leaves out the lines with values, so the expected lists name only the other texts.
        static IEnumerable<string> Texts(IEnumerable<ItemLine> lines) =>
            lines.Where(line => line is not StatLine).Select(line => line.Text);
    }

    [Fact]
    public void A_new_item_has_as_many_affixes_as_its_card_promises()
    {
        using var session = new Session(Account.Mid);
        for (int rarity = Rarity.White; rarity <= Rarity.Red; rarity++)
        {
            var (pet, kit, core) = (
                New(GradedKey.Of("pet1", rarity)),
                New(GradedKey.Of("kit1", rarity)),
                New(GradedKey.Of("core1", rarity))
            );
            // Items are rolled with random or fixed affixes alike; what counts here is that the
            // number of filled fields equals the sum that the card names for that rarity.
            Assert.Equal(Affixes(pet), Promised(ItemLines.AnyPet(pet, rarity)));
            Assert.Equal(Affixes(kit), Promised(ItemLines.AnyTool(kit, rarity)));
            int cores = new[] { core.AbsorbedCore1, core.AbsorbedCore2, core.AbsorbedCore3 }.Count(one =>
                one != null
            );
            Assert.Equal(cores, Promised(ItemLines.AnyCore(core, rarity)));
            // The core window has its own text for the same promise, which must agree with the
            // card.
            Assert.Equal(cores, Number(V_Core_Sys_UI.getCoreP(rarity)));
        }

        static int Affixes(CollectObj item) =>
            new[] { item.Affix1, item.Affix2, item.Affix3, item.SuperAffix1, item.SuperAffix2 }.Count(affix =>
                affix != null
            );
        // Adds up the lines that end in "属性". For "拥有2个高级属性" and "拥有1个传奇属性" that is 2 + 1 = 3,
        // while a line about a pet skill does not count.
        static int Promised(IEnumerable<ItemLine> lines) =>
            lines
                .Where(line => line.Text.EndsWith("属性", StringComparison.Ordinal))
                .Sum(line => Number(line.Text));
        // Reads just the first digit, so "10" would count as 1; a text without digits gives 0.
        static int Number(string text) => text.FirstOrDefault(char.IsAsciiDigit, '0') - '0';
    }

    [Fact]
    public void A_guns_card_colours_its_values_by_comparison_with_the_worn_gun()
    {
        using var session = new Session(Account.Mid);
        var facts = Registry.Hud.itemCard.gun;
        // The pace is one divided by the wait: 1 / 0.5 = 2 shots a second against 4 for the worn
        // gun, hence Worse. Reloading in 2 seconds beats 2.5, hence Better, and equal clips stay
        // white.
        facts.Show(Gun(wait: 0.5f, clip: 30, reload: 2), worn: Gun(wait: 0.25f, clip: 30, reload: 2.5f));
        Assert.Equal(["2/秒", "30发", "2秒"], [facts.pace.Text, facts.clip.Text, facts.reload.Text]);
        Assert.Equal(
            [ItemCard.Worse, Colour.White, ItemCard.Better],
            [facts.pace.Tint, facts.clip.Tint, facts.reload.Tint]
        );

        static GDEEquipRootData Gun(float wait, int clip, float reload) =>
            new()
            {
                waitSpeed = wait,
                danjia = clip,
                reloadSpeed = reload,
            };
    }

    [Fact]
    public void The_card_of_an_offer_covers_no_button_of_the_window()
    {
        using var session = new Session(Account.Camp);
        session.Tap("UI_B");
        session.Run(1);
        var place = Registry.Hud.bagEmpty.Parent!;
        // The dock is added before the offer is shown, and the card is then expected at its top,
        // centred from left to right, within half a unit.
        place.Add<ItemCardDock>();
        Registry.Hud.showBaseItemInfo(New("ak1_30_7"), PreviewKind.ShopOffer);
        session.Run(1);
        var (card, dock) = (Reach.BoxOf(Registry.Hud.PreviewCard.Object), Reach.BoxOf(place));
        Assert.Equal(dock.Middle.X, card.Middle.X, 0.5f);
        Assert.Equal(dock.High.Y, card.High.Y, 0.5f);

        // The sort button has to be reachable while the card is open. One step back must then
        // close both windows.
        session.Tap("uiBagSortBtn");
        session.Back();
        Assert.False(Registry.Hud.BagWindow.Active || Registry.Hud.PreviewWindow.Active);
    }

    [Fact]
    public void At_most_five_pets_can_be_on_show()
    {
        using var session = new Session(Account.Late);
        var bag = session.Player.Bag;
        var pet = session.Player.Pets.InSlots[0]!;
        bag.Items.AddRange(Enumerable.Range(0, 5).Select(_ => New("pet1_0_4")));
        // The range is a new list, but it holds the same pets, so the flags reach the ones in the
        // bag.
        bag.Items[^5..].ForEach(other => other.IsPetOnShow = true);
        // The click handler takes no argument and works on the item on the card, so this has to be
        // set first.
        Registry.ItemOnCard = pet;
        Registry.Hud.itemInfoPetShowBtnClick();
        Assert.False(pet.IsPetOnShow);
        // Four pets are left on show, so the same click now succeeds.
        bag.Items[^1].IsPetOnShow = false;
        Registry.Hud.itemInfoPetShowBtnClick();
        Assert.True(pet.IsPetOnShow);
    }
}
