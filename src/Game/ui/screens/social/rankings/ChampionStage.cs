namespace EmberWilds;

/// <summary>The strongest in their gear, on blocks of their height: the part ChampionStage.</summary>
/// <param name="Places">From the first on.</param>
/// <param name="Glows">Lets a red name glow.</param>
/// <param name="Clothes">Of each, four pieces of gear and the body below them.</param>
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

    /// <summary>The images that make up each champion: four pieces of gear, and the body.</summary>
    public const int Pictures = 5;

    private static readonly Colour Green = Colour.FromBytes(121, 255, 103);

    /// <summary>Damaged gear costs a champion his place, and nobody else.</summary>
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
