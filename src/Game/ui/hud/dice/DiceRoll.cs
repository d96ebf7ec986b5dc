namespace EmberWilds;

/// <summary>One roll of the holiday die.</summary>
public static class DiceRoll
{
    private const float FirstFaceSeconds = 0.1f;

    private static readonly int[] FacesOfEachPace = [5, 3, 3, 3, 3];
    private static readonly int[] AllFaces = [1, 2, 3, 4, 5, 6];

    /// <summary>All 3 or higher, so that the player gets at least three prizes.</summary>
    private static readonly int[] LastFaces = [3, 3, 3, 4, 4, 4, 5, 5, 6];

    /// <summary>The last face of a roll says how many prizes the player gets.</summary>
    public static readonly (string Key, int Count)[] Prizes =
    [
        (ItemKey.Gold, 25),
        (ItemKey.Coins, 4000),
        (ItemKey.BlueGearBox, 1),
        (ItemKey.LargeResearchSpeedUp, 1),
        (ItemKey.LargeSpeedUp, 1),
        (ItemKey.BlueAttackGem, 1),
        (ItemKey.BlueDefenceGem, 1),
        (ItemKey.BlueHealthGem, 1),
        (ItemKey.BlueStoneBox, 1),
    ];

    [PictureName]
    public static string Picture([CheckedWith("1..6")] int face) => $"Res_Texture/ui/#tou_zi/tou_zi_{face}";

    /// <summary>The faces of a roll, each with the seconds that pass before it is shown.</summary>
    /// <param name="pick">Returns a random number from 0 to just below the number that it is given.</param>
    public static Queue<(float Seconds, int Face)> Faces(Func<int, int> pick)
    {
        var roll = new Queue<(float, int)>();
        int shown = 0;
        for (int pace = 1; pace <= FacesOfEachPace.Length; pace++)
        {
            for (int i = 0; i < FacesOfEachPace[pace - 1]; i++)
            {
                int[] others = Array.FindAll(
                    pace == FacesOfEachPace.Length ? LastFaces : AllFaces,
                    face => face != shown
                );
                shown = others[pick(others.Length)];
                roll.Enqueue((pace * FirstFaceSeconds, shown));
            }
        }
        return roll;
    }
}
