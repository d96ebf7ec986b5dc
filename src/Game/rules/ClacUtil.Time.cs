namespace EmberWilds;

// Times
public static partial class ClacUtil
{
    public static int twoTimeSkipDays(DateTime curTime, DateTime tipTime) => (int)(curTime - tipTime).TotalDays;
}
