namespace EmberWilds;

// Experience and levels
public partial class PlayerObj
{
    /// <summary>Adds experience and tells how much; a negative result was doubled by a buff.</summary>
    public int getExp(int number, int monsterLevel, bool isBigBoss, int getType) => NotBuilt.Yet<int>();

    /// <summary>Raises the level by one, or by <paramref name="testLevel"/> levels for a test.</summary>
    public void levelUp(int testLevel) => NotBuilt.Yet();
    public void sendSysOpenMail(int level) => NotBuilt.Yet();
}
