/*
 * Describes the features by which the player grows stronger: shelter, research, machines, and the
 * drawing and merging of pets, stones, gems and cores. Upgrades tell whether one is running,
 * through Works or, for research, a line of its own. Draws tell through FreeDraw whether a free
 * one or a ticket is left, and merges have no status. Nothing here sets HasSomethingToDo, so it
 * stays false.
 */
namespace EmberWilds;

public static partial class Features
{
    /// <summary>
    /// Only the arm that matches is evaluated, so the save and the shelter's windows are asked just
    /// for the feature in hand. The state is read at the call; a Feature kept for later doesn't
    /// follow it.
    /// </summary>
    private static Feature? Growth(int code) =>
        code switch
        {
            FeatureKind.ShelterLevel => new("升级避难所", "提升自己的避难所等级")
            {
                Status = FeatureStatus.Works(Registry.ShelterWindows.IsShelterBeingRaised),
            },
            FeatureKind.Research => new("升级科技", "提升自己的科技等级")
            {
                Status = Registry.ShelterWindows.IsResearchRunning
                    ? "[3FFF26]正在研发中[-]"
                    : "[40DFFF]未研发，空闲中[-]",
            },
            FeatureKind.PetDraw => new("宠物抽奖", "获取各具特色的小宠物")
            {
                Status = FeatureStatus.FreeDraw(SaveUtil.NextFreePetDraw(), ItemKey.PetTicket),
            },
            FeatureKind.PetMerge => new("宠物合成", "合成更高品质的宠物"),
            FeatureKind.StoneDraw => new("配件抽奖", "获取各具特色的配件")
            {
                Status = FeatureStatus.FreeDraw(SaveUtil.NextFreeStoneDraw(), ItemKey.StoneTicket),
            },
            FeatureKind.StoneMerge => new("配件合成", "合成更高品质的配件"),
            FeatureKind.GemMerge => new("晶石合成", "合成更高品质的晶石", Consts.GemsOpenAt),
            FeatureKind.Drill => new("升级钻井机", "提升自己的钻井机等级", Consts.GemsOpenAt)
            {
                Status = FeatureStatus.Works(Registry.ShelterWindows.IsDrillBeingRaised),
            },
            FeatureKind.LumberMachine => new("升级伐木机", "提升自己的伐木机等级", Consts.LumberCampOpensAt)
            {
                Status = FeatureStatus.Works(Registry.ShelterWindows.IsLumberMachineBeingRaised),
            },
            FeatureKind.CoreDraw => new("核心抽奖", "获取各具特色的核心", Consts.CoresOpenAt)
            {
                Status = FeatureStatus.FreeDraw(SaveUtil.NextFreeCoreDraw(), ItemKey.CoreTicket),
            },
            FeatureKind.CoreMerge => new("核心合成", "合成更高品质的核心", Consts.CoresOpenAt),
            _ => null,
        };
}
