namespace EmberWilds;

// Models that others already name. A class leaves this list when the file with its members is there.

public partial class MapQuestObj;
public partial class QuestListObj;
public partial class GoldQuestListObj;
public partial class SurviorQuestListObj;
public partial class GiftForChargeListObj;
public partial class Day7QuestListObj;
public partial class NewYearQuestListObj;
public partial class TwoDayQuestListObj;
public partial class AchieveListObj;
public partial class PassRewardListObj;
public partial class PassQuestListObj;
public partial class WeekBonusService;
public partial class HuntingObj;
public partial class WholeSupplieListObj;
public partial class FunRankService;

public partial class PlayerLiveItemListObj;
public partial class BodyToolListObj;
public partial class KitService;
public partial class NormalWeaponListObj;
public partial class NormalEquipListObj;
public partial class LiveWeaponListObj;
public partial class LiveEquipListObj;
public partial class PetListObj;
public partial class JiJiaListObj;
public partial class WingListObj;
public partial class CoreListObj;
public partial class FollowerCoreListObj;
public partial class EqBreakListObj;
public partial class EqBreakObj;
public partial class PetBreakObj;
public partial class TalentListObj;
public partial class TalentObj;
public partial class ScienceListObj;
public partial class ScienceObj;
public partial class GuildSkillListObj;
public partial class GuildSkillObj;
public partial class HonorListObj;
public partial class TitleListObj;
public partial class PlayerStepListObj;
public partial class PowerUpListObj;
public partial class PowerUpObj;
public partial class SkinService;
public partial class DropSerObj;

public partial class ShopService;
public partial class TripShopService;
public partial class Bodo_ShopService;
public partial class Guild_ShopService;
public partial class FuncJumpListObj;
public partial class PowerQuestObj;
public partial class GameJewelObj;
public partial class Game2048Obj;
public partial class GameSpaceObj;
public partial class GameAdventureObj;
