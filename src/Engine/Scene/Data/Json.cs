using System.Text.Json;

namespace Wickward.Engine;

/// <summary>How data files are read: with comments and trailing commas, but without double names.</summary>
public static class Json
{
    public static JsonDocumentOptions Options { get; } = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };
}
