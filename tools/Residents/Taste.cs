/*
 * Replaces a player's usual gear, weapons, pets, followers and looks with choices drawn from one
 * Random. Choose runs the steps in a fixed order, and because they share the Random, adding or
 * removing a draw can change all choices after it. Slots that are empty stay empty, so the usual
 * account decides how much a resident has, and this code decides which kinds.
 */
using EmberWilds;

namespace Residents;

/// <summary>Chooses what a resident wears and has.</summary>
internal sealed class Taste(PlayerObj player, SysObj account, Random chance)
{
    /// <summary>How far a piece's level may be below the resident's.</summary>
    private const int LevelsWorn = 12;
    private const int PetKinds = 21,
        LevelOfFirstSkin = 5;

    private const int LevelWithAHat = 30;
    private const string HatFamily = "hat";

    /// <summary>
    /// Each row belongs to the weapon slot at the same position, so the order of the rows matters.
    /// </summary>
    private static readonly string[][] Weapons =
    [
        ["near1", "near2", "near3", "near4", "near5", "near6", "near7"],
        ["usp1", "usp2", "usp3", "usp6"],
        ["ak1", "ak2", "ak3", "ak4", "ak5", "ak6", "ak7"],
    ];

    public void Choose()
    {
        ChooseGear();
        ChoosePets();
        ChooseFollowers();
        // The level decides, not chance: at 27 the hat goes, at 28 it stays.
        if (player.curLevel < LevelWithAHat && player.curLevel % 3 == 0)
            LoseHat(); // comes after the followers, because a new follower brings the player plain gear
        ChooseLooks();
    }

    /// <summary>
    /// Accessories, gems and levels move over from the usual gear to the new pieces. Also chooses which wings are shown.
    /// </summary>
    private void ChooseGear()
    {
        foreach (string part in Consts.allEqKey.Split('|'))
        {
            // Every part in the key list must be worn at this point, since First throws otherwise.
            // This is one more reason for the hat to go later.
            var worn = player.UsualGear.Slots.First(piece => piece?.Item.Record.pb_key == part)!;
            player.UsualGear.changeOneEquip(Found([part], worn.Item));
        }
        foreach (var (family, carried) in Weapons.Zip(player.UsualWeapons.Slots.ToArray()))
        {
            if (carried != null)
                player.UsualWeapons.changeOneWeapon(Found(family, carried.Item));
        }
        CollectObj[] wings = [.. player.Wings.WingArr.OfType<CollectObj>()];
        if (wings.Length > 0)
            player.Wings.showOne(Any(wings));
    }

    /// <summary>Below level 30, a third of the residents go without a hat.</summary>
    private void LoseHat()
    {
        var worn = player.UsualGear.Slots;
        int hat = Array.FindIndex(worn, piece => piece?.Item.Record.pb_key == HatFamily);
        // The piece is marked before its slot is emptied, because the slot is the way to reach it.
        worn[hat]!.Item.MarkWorn(isWorn: false, byPlayer: false);
        worn[hat] = null;
        SaveUtil.saveNormalEquipList();
    }

    /// <summary>By chance the piece is a little worse or better than the usual one.</summary>
    private CollectObj Found(string[] families, CollectObj usual)
    {
        string family = Any(families);
        // One in five is worse, one in five better, and three in five stay the same. The clamp
        // below keeps a white piece white when the luck is bad, and a red one red when it is good.
        int luck = Any(-1, 0, 0, 0, 1);
        int rarity = Math.Clamp(usual.Record.rarity + luck, Rarity.White, Rarity.Red);
        // At level 30 the candidates are 18 to 30, both included, and only levels at which the
        // family has a white record remain.
        int[] levels =
        [
            .. Enumerable
                .Range(player.curLevel - LevelsWorn, LevelsWorn + 1)
                .Where(level =>
                    GdeRootUtil.getRootData<GDEItemRootData>(GradedKey.OfLevel(family, level, Rarity.White))
                    != null
                ),
        ];
        // A family with no level in that range gives a new copy of the usual piece. Otherwise the
        // key joins family, level and rarity, as in "near3_24_2".
        return New(levels.Length == 0 ? usual.Key : $"{family}_{Any(levels)}_{rarity}");
    }

    private void ChoosePets()
    {
        int[] kinds = [.. Enumerable.Range(1, PetKinds)];
        // Shuffling the numbers and taking one for each slot keeps two slots from getting the same
        // kind. The rarity stays that of the usual pet.
        chance.Shuffle(kinds);
        var pets = player.Pets;
        for (int slot = 0; slot < pets.InSlots.Length; slot++)
        {
            if (pets.InSlots[slot] is { } usual)
                pets.PutIntoSlot(New(GradedKey.Of($"pet{kinds[slot]}", usual.Record.rarity)), slot);
        }
    }

    private void ChooseFollowers()
    {
        var kinds = Enum.GetValues<FollowerFight_All_Pb>();
        // Both followers are taken from one shuffled list, at different places, so they don't come
        // out the same.
        chance.Shuffle(kinds);
        if (Registry.AssignedFollower != null)
            Registry.AssignedFollower = new(kinds[0]);
        if (Registry.AssignedSecondFollower != null)
            Registry.AssignedSecondFollower = new(kinds[1], isSecond: true);
    }

    private void ChooseLooks()
    {
        // The repeated entry is a weight: three in five wear it, and the others get one in five
        // each. Below this level the skin stays as it was.
        if (player.curLevel >= LevelOfFirstSkin)
            player.ChosenSkin = Any(
                HeroSkin.NightShift,
                HeroSkin.NightShift,
                HeroSkin.NightShift,
                HeroSkin.BlueFire,
                HeroSkin.Lamplight
            );
        for (int place = SkinGroup.Science; place <= SkinGroup.GemBench; place++)
        {
            var looks = account.Skins.getSkinListByGroup(place);
            // Must run before the search below, which reads IsUnlocked.
            looks.ForEach(look => look.checkUnLock());
            // About half of the places keep their look, and so does a place with nothing unlocked.
            if (chance.Next(2) == 0 && looks.FindAll(look => look.IsUnlocked) is { Count: > 0 } open)
                account.Skins.Wear(Any([.. open]));
        }
    }

    private CollectObj New(string key)
    {
        var item = new CollectObj(key, count: 1);
        // Each new piece also goes into the bag, besides the slot that the caller puts it in.
        player.Bag.Items.Add(item);
        return item;
    }

    /// <summary>
    /// All entries have the same chance, so repeating one makes it likelier. An empty list throws,
    /// so callers check the count first where it can be zero.
    /// </summary>
    private T Any<T>(params T[] things) => things[chance.Next(things.Length)];
}
