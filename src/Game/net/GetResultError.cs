namespace EmberWilds;

/// <summary>Why the server's time couldn't be had.</summary>
public partial class GetResultError;
