namespace Myapi;

/// <summary>The backend's plain answer.</summary>
public sealed class ApiResultOb
{
    public string message = "";
    public int status;
}
