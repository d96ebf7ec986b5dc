namespace EmberWilds;

/// <summary>Why a request has failed.</summary>
public sealed class GetResultError(Exception e)
{
    public Exception e = e;
}
