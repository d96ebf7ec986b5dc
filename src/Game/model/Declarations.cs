namespace EmberWilds;

// Models that others already name. A class leaves this list when the file with its members is there.

public partial class MapQuestObj;
public partial class WeekBonusService;
public partial class HuntingObj;
public partial class WholeSupplieListObj;
public partial class FunRankService;
