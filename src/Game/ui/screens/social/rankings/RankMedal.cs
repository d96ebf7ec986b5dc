namespace EmberWilds;

/// <summary>
/// The place at the left of a ranking's row: a medal for the first three, and a number for all others.
/// </summary>
/// <param name="Podium">Three coloured edges for the row, of which at most one is shown.</param>
public readonly record struct RankMedal(Image Badge, Label Number, SceneObject[] Podium)
{
    public const int Medals = 3;

    /// <param name="place">From 1.</param>
    public void Show(int place) => Show(place, place);

    /// <param name="medal">The place of the medal, 1 to 3. Any other number shows the place as a number.</param>
    public void Show(int medal, int number)
    {
        bool hasMedal = medal is >= 1 and <= Medals;
        Badge.Art = hasMedal ? Medal(medal) : "Res_Texture/rank/rank_bg";
        Number.Object.Active = !hasMedal;
        Number.Text = $"{number}";
        for (int i = 0; i < Podium.Length; i++)
            Podium[i].Active = medal == i + 1;
    }

    [PictureName]
    public static string Medal([CheckedWith("1..3")] int place) => $"Res_Texture/rank/rank_{place}";
}
