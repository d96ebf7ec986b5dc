namespace EmberWilds;

// Models that others already name. A class leaves this list when the file with its members is there.

public partial class MapQuestObj;
public partial class QuestListObj;
public partial class SurviorQuestListObj;
public partial class TwoDayQuestListObj;
public partial class PassRewardListObj;
public partial class WeekBonusService;
public partial class HuntingObj;
public partial class WholeSupplieListObj;
public partial class FunRankService;

public partial class SkinService;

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
