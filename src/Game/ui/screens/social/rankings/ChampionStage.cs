namespace EmberWilds;

/// <summary>Shows the strongest players in their gear on a winners' podium.</summary>
/// <param name="Places">The champions with their blocks, from the first place on.</param>
/// <param name="Clothes">The images of each champion: four pieces of gear, and then the body.</param>
public readonly record struct ChampionStage(
    SceneObject[] Places,
    Label[] Names,
    AttachedTween[] Glows,
    Label[] Powers,
    UI_Loop_Anim[] Shines,
    Image[][] Clothes
)
{
    public const int Champions = 5;
    public const int Pictures = 5;

    private static readonly Colour Green = Colour.FromBytes(121, 255, 103);

    /// <summary>Shows the champions.</summary>
    public void Show(IReadOnlyList<RankDataForOnePlayer> champions, Func<RankDataForOnePlayer, string> nameOf)
    {
        for (int i = 0; i < Places.Length; i++)
        {
            Shines[i].ShowRedShine();
            Places[i].Active = i < champions.Count && TryShow(i, champions[i], nameOf(champions[i]));
        }
    }

    private bool TryShow(int place, RankDataForOnePlayer champion, string name)
    {
        Names[place].Text = name;
        ShownName.Read(champion.nameFlag).Show(Names[place], Glows[place], Green);
        Powers[place].Text = "战力: " + Util.powerToStr(champion.rankValue);
        return Registry.Hud.TryDress(
            Clothes[place],
            champion.equip_list,
            champion.WornPieces,
            champion.player_skin
        );
    }
}
