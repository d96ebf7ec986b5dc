namespace EmberWilds;

public sealed partial record LikeBoard
{
    /// <summary>Null when the ranking's players can't be liked.</summary>
    public static LikeBoard? Of(int rankType) =>
        rankType switch
        {
            RankType.ShelterLevel => new(
                Key: "base_city_level",
                Name: "避难所等级榜",
                account => ref account.ShelterLikesLeft,
                Registry.Hud.curBaseCityRankHasLikeUserArr
            )
            {
                PaysForSkin = true,
            },
            RankType.SeasonLevel => new(
                Key: $"season_level_{Registry.Account.SeasonNumber}",
                Name: "赛季榜",
                account => ref account.SeasonLikesLeft,
                Registry.Hud.curPassRankHasLikeUserArr
            ),
            RankType.Hall => new(
                Key: "peak_power_rank",
                Name: "超级英雄堂",
                account => ref account.HallLikesLeft,
                Registry.Hud.hasLikeVornList
            )
            {
                PaysForSkin = true,
                ToastSeconds = 2,
            },
            RankType.Mine => new(
                Key: "kuang_dong_floor",
                Name: "矿洞层级榜",
                account => ref account.MineLikesLeft,
                Registry.Hud.curKuangDongRankHasLikeUserArr
            ),
            RankType.Abyss => new(
                Key: "deep_hole",
                Name: "无尽深渊榜",
                account => ref account.AbyssLikesLeft,
                Registry.Hud.curDeepHoleRankHasLikeUserArr
            ),
            RankType.Adventure => new(
                Key: "jump",
                Name: "duzu榜",
                account => ref account.AdventureLikesLeft,
                Registry.Hud.curAdventureRankHasLikeUserArr
            ),
            RankType.Chapters => new(
                Key: "chapter",
                Name: "主线进度榜",
                account => ref account.ChapterLikesLeft,
                Registry.Hud.curChapterRankHasLikeUserArr
            ),
            _ => null,
        };
}
