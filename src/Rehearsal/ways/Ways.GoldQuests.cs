namespace EmberWilds.Rehearsal;

// The ways to the board with gold quests, one from each window that has a button for it
public static partial class Ways
{
    private static Way[] GoldQuests =>
        [
            Board(PetLoadout, "pets", "btn_pet"),
            Board(Works, "skins.science", "btn_skin"),
            Board(Crafting, "craftsman.box", "btn_npcMaker"),
            Board(SocketWindows, "gem_merge.empty", "btn_rock"),
            Board(KitWindows, "kit_level_up.empty", "btn_kit"),
            Board(CoreWindows, "cores.player", "btn_core"),
            Board(MechWindows, "mech_battle.normal", "btn_jijia"),
            Board(Wardrobe, "wings", "btn_wing"),
        ];

    private static Way Board(Way[] topic, string host, string key) => Guest("gold_quests", topic, host, key);
}
