namespace EmberWilds;

// Fighting followers
public static partial class SaveUtil
{
    public static void saveCurFollowerFightInfo(int id) => NotBuilt.Yet();
    public static void saveNewFollowerFight(string follower_fight_key) => NotBuilt.Yet();
}
