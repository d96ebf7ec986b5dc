/*
 * Chooses sounds for things that break and for items that are picked up or land on the ground. The
 * choice is made by plain switches over the kind, the rarity or the item's data key, and the
 * result goes to Audio_Util. Breakable things share the helpers PlayHitOnMetal and PlayIfAny with
 * the monsters, but are not thinned out in crowds.
 */
namespace EmberWilds;

public static partial class AudioUitl
{
    public static void playDestroyHurtAudio(Destroy_All_Pb kind, SceneObject thing, SceneObject? atkObj)
    {
        // Damage without an attacker makes no sound, nor do cups and the kind "other", whatever
        // hits them.
        if (atkObj == null || kind is Destroy_All_Pb.cup or Destroy_All_Pb.other)
            return;
        // Every kind left except the wooden box sounds like metal. An attacker with neither the
        // blow tag nor the bullet tag is silent in both cases.
        if (kind != Destroy_All_Pb.woodBox)
            PlayHitOnMetal(thing, atkObj);
        else if (atkObj.Tag == MonsterHit.BlowTag)
            Audio_Util.Play("woodbox_near_hurt", thing);
        else if (atkObj.Tag == MonsterHit.BulletTag)
            Audio_Util.Play("woodbox_gun_hurt", thing);
    }

    /// <summary>
    /// A kind that is not listed gives "", which PlayIfAny skips, so it breaks without a sound.
    /// </summary>
    public static void playDestroyDeadAudio(Destroy_All_Pb kind, SceneObject thing) =>
        PlayIfAny(
            kind switch
            {
                Destroy_All_Pb.car or Destroy_All_Pb.foodCar or Destroy_All_Pb.boomCar => "car_dead",
                Destroy_All_Pb.train or Destroy_All_Pb.sell_ticket => "train_dead",
                Destroy_All_Pb.woodBox => "woodbox_dead",
                Destroy_All_Pb.oil or Destroy_All_Pb.rubbish => "oil_dead",
                _ => "",
            },
            thing
        );

    /// <summary>
    /// Rarities below white sound like white, and those above blue share the purple sound, so no
    /// value is left without one.
    /// </summary>
    public static string PickUpSound(int rarity) =>
        rarity switch
        {
            <= Rarity.White => "player_pickUp_item",
            Rarity.Green => "pick_green",
            Rarity.Blue => "pick_blue",
            _ => "pick_purple",
        };

    /// <summary><paramref name="name"/> is the item's data key.</summary>
    public static void dropPlay(string name, SceneObject laid) => Audio_Util.Play(LandingSound(name), laid);

    /// <summary>
    /// Arms are tried from the top: exact keys first, then parts of keys. A key that holds both
    /// "near2" and "stone" therefore lands as "drop_gun". Anything unmatched gets "drop_yeguo", so
    /// the result is never empty and dropPlay can play it unchecked. A new item with its own sound
    /// needs its exact key above the arms that search for parts.
    /// </summary>
    public static string LandingSound(string itemKey) =>
        itemKey switch
        {
            "food2" or "food3" => "guan_tou", // tins
            "food4" => "drop_shupian", // crisps
            "food5" => "drop_rou", // raw meat
            "food7"
            or "food11"
            or ItemKey.Tomato
            or "food15"
            or ItemKey.AppleJuice
            or ItemKey.Herbs
            or "hp9" => "drop_yeguo", // fruit and herbs
            "food8" => "drop_yan", // salted meat
            "food9" => "drop_hanbao", // a burger
            ItemKey.Coins => "drop_coin_more",
            ItemKey.Gold => "drop_coin",
            ItemKey.MineralWater => "kuang_quan_shui",
            "water2" => "ke_le", // cola
            ItemKey.RainWater or "water7" => "drop_rain",
            ItemKey.Wood => "drop_wood",
            ItemKey.Gravel => "drop_stone",
            ItemKey.OldRadio or "material21" or "material22" => "dian_zi_she_bei", // circuit boards
            "material5" => "drop_youtong", // petrol
            "material6" or ItemKey.FineMetalPlate or "material14" => "drop_jinshuban",
            ItemKey.Screws or ItemKey.FineScrews or "material20" => "drop_luoding",
            ItemKey.Cloth or ItemKey.FineCloth or "material16" => "drop_bu",
            ItemKey.Rope or ItemKey.FineRope or "material18" => "drop_shengzi",
            ItemKey.WeaponParts or "material23" or "material24" or "material25" or "material26" =>
                "drop_wuqilingjian",
            ItemKey.Wire => "drop_dianxian",
            ItemKey.Electronics => "drop_dianziyuanjian",
            ItemKey.HandgunBullets or ItemKey.RifleBullets or ItemKey.Fuel => "drop_bullet",
            ItemKey.Bandage => "drop_hp_1",
            ItemKey.Painkiller or ItemKey.FirstAidKit or "hp4" => "drop_hp_2", // things in packs
            // adrenaline, and arrows
            "hp5" or ItemKey.Arrows => "drop_shengshangxiansu",
            _ when HasAny(itemKey, "ak", "usp", "near2", "near3") => "drop_gun",
            _ when HasAny(itemKey, "near1") => "drop_mugun",
            _ when HasAny(itemKey, "clothes", "shose", "pants", "hat", "armor", "stone", "other") =>
                "drop_equip",
            _ => "drop_yeguo",
        };

    /// <summary>
    /// Matches anywhere in the key and minds upper and lower case, so "near1" is also found in a
    /// key such as "near10". With no parts the answer is false.
    /// </summary>
    private static bool HasAny(string key, params ReadOnlySpan<string> parts)
    {
        foreach (string part in parts)
            if (key.Contains(part))
                return true;
        return false;
    }
}
