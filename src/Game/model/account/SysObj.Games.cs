/*
 * Holds the player's mini games and builds them when the account is loaded. initGameData is the
 * way in: it restores the jewel game and 2048 from saved texts split at '_', then creates the
 * adventure, space and hunting objects without passing them any saved values.
 */
namespace EmberWilds;

public partial class SysObj
{
    public GameJewelObj gameJewelObj;

    public ref GameJewelObj JewelGame => ref gameJewelObj;

    public Game2048Obj game2048Obj;

    public ref Game2048Obj NumberGame => ref game2048Obj;

    public GameSpaceObj gameSpaceObj;

    public ref GameSpaceObj SpaceGame => ref gameSpaceObj;

    public GameAdventureObj gameAdventureObj;

    public ref GameAdventureObj AdventureGame => ref gameAdventureObj;

    public HuntingObj huntingObj;

    /// <summary>The hunting event: two days in the arena, with a few entries a day.</summary>
    public ref HuntingObj HuntingContest => ref huntingObj;

    public void initGameData()
    {
        initGameJewel();
        initGame2048();
        initGameAdventure();
    }

    public void initGame2048()
    {
        // The positions are the format of the saved text: score, claim digits, games left, high
        // score. They must stay in step with the saving side.
        var saved = new SavedRecord("2048", SaveUtil.loadGame2048Data(), separator: '_');
        NumberGame = new Game2048Obj(
            score: saved.Amount(0),
            claimDigits: saved.Amount(1),
            gamesLeft: saved.Amount(2),
            highScore: saved.Amount(3)
        );
    }

    public void initGameJewel()
    {
        var saved = new SavedRecord("jewel game", SaveUtil.loadGameJewelData(), separator: '_');
        string picks = saved.Text(5);
        JewelGame = new GameJewelObj(
            movesLeft: saved.Amount(0),
            score: saved.Amount(1),
            claimDigits: saved.Amount(2),
            reportedScore: saved.Amount(3),
            buyCount: saved.Amount(4),
            prizePicks: picks
        );
        // The new object may hold other picks than the text it was given. Saving at once then
        // makes the record agree with the game in memory.
        if (JewelGame.PrizePicks != picks)
            SaveUtil.saveGameJewelData();
    }

    /// <summary>
    /// Replaces the space game and the hunting event too, so references taken before this call
    /// point to old objects.
    /// </summary>
    public void initGameAdventure()
    {
        AdventureGame = new GameAdventureObj();
        SpaceGame = new GameSpaceObj();
        HuntingContest = new HuntingObj();
    }
}
